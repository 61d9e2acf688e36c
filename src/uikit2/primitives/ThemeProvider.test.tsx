import { render } from '@testing-library/react-native'
import type { Theme } from './buildTheme'
import { getTheme } from './getTheme'
import { ThemeConsumer } from './ThemeConsumer'
import { ThemeProvider, useTheme } from './ThemeProvider'

const light = getTheme()
const dark = getTheme('default-dark')

type Seen = { type: Theme['type'] }[]

function Reader({ name, seen }: { name?: string; seen: Seen }) {
  seen.push(useTheme(name))
  return <ThemeConsumer>{theme => void seen.push(theme)}</ThemeConsumer>
}

function readThemes(provided: string | undefined, name?: string) {
  const seen: Seen = []
  render(
    <ThemeProvider theme="dark">
      <ThemeProvider theme={provided}>
        <Reader name={name} seen={seen} />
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

it('returns a theme by its name, whatever the provider has', () => {
  expect(readThemes('light', 'dark')[0]).toBe(dark)
  expect(readThemes('dark', 'light')[0]).toBe(light)
  expect(getTheme('dark')).toBe(light)
})
