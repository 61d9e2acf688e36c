import { render } from '@testing-library/react-native'
import type { Theme } from './buildTheme'
import { getTheme } from './getTheme'
import { ThemeConsumer } from './ThemeConsumer'
import { ThemeProvider, useTheme } from './ThemeProvider'

const light = getTheme()
const dark = getTheme('default-dark')

type Seen = { type: Theme['type'] }[]

function Reader({ asked, seen }: { asked?: string; seen: Seen }) {
  seen.push(useTheme(asked))
  return <ThemeConsumer>{theme => void seen.push(theme)}</ThemeConsumer>
}

function readThemes(provided: string | undefined, asked?: string) {
  const seen: Seen = []
  render(
    <ThemeProvider theme="dark">
      <ThemeProvider theme={provided}>
        <Reader asked={asked} seen={seen} />
      </ThemeProvider>
    </ThemeProvider>,
  )
  return seen
}

it('provides the nearest theme, light for every name but "dark"', () => {
  expect(readThemes('dark')).toEqual([dark, dark])
  for (const name of ['Dark', 'default-dark', undefined]) {
    const [hook, consumer] = readThemes(name)
    expect(hook).toBe(light)
    expect(consumer).toBe(light)
  }
})

it('gives a theme asked by name whatever is around', () => {
  expect(readThemes('light', 'dark')[0]).toBe(dark)
  expect(readThemes('dark', 'light')[0]).toBe(light)
  expect(getTheme('dark')).toBe(light)
})
