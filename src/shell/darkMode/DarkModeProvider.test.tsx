import { act, render } from '@testing-library/react-native'
import { use } from 'react'
import { Text } from 'react-native'
import { keyValues } from '@/platform/keyValues'
import { systemBars } from '@/platform/systemBars'
import { useTheme as useFirstTheme } from '@/uikit'
import { useTheme as useSecondTheme } from '@/uikit2'
import { DarkModeContext, ThemeName } from './DarkModeContext'
import { DarkModeProvider } from './DarkModeProvider'

jest.mock('@/platform/keyValues', () => ({ keyValues: { get: jest.fn(), set: jest.fn() } }))
jest.mock('@/platform/systemBars', () => ({ systemBars: { setStatusBar: jest.fn() } }))
jest.mock('@/platform/colorScheme', () => {
  let forced: string | null = null
  let notify = (_: string) => {}
  return {
    colorScheme: {
      current: () => forced ?? 'light',
      override(scheme: string | null) {
        forced = scheme
        notify(forced ?? 'light')
      },
      onChange(listener: typeof notify) {
        notify = listener
        return () => {}
      },
    },
  }
})

let darkMode: React.ContextType<typeof DarkModeContext>

function Screen() {
  darkMode = use(DarkModeContext)
  return <Text>{[useFirstTheme().type, useSecondTheme().type, darkMode.colorScheme].join()}</Text>
}

const themes = { light: ThemeName.DefaultLight, dark: ThemeName.DefaultDark }

function start(stored?: string) {
  jest.mocked(keyValues.get).mockReturnValue(stored)
  return render(
    <DarkModeProvider theme={themes}>
      <Screen />
    </DarkModeProvider>,
  )
}

const barStyle = () => jest.mocked(systemBars.setStatusBar).mock.lastCall?.[0].style

test.each([
  [undefined, 'light,light,light'],
  ['nonsense', 'light,light,light'],
  ['dark', 'dark,dark,dark'],
])('starts with the stored choice %s', (stored, themesInUse) => {
  expect(start(stored).getByText(themesInUse)).toBeTruthy()
})

test('a choice is stored, and applies to both kits and the status bar', () => {
  const screen = start()
  act(() => darkMode.setThemeState('dark'))
  expect(keyValues.set).toHaveBeenCalledWith('@darkmodepreference', 'dark')
  expect(screen.getByText('dark,dark,dark')).toBeTruthy()
  expect(barStyle()).toBe('light-content')
  act(() => darkMode.setThemeState('auto'))
  expect(screen.getByText('light,light,light')).toBeTruthy()
})

test('a ministry report is always light, and a screen can override the status bar', () => {
  jest.useFakeTimers()
  const screen = start('dark')
  act(() => {
    darkMode.setCurrentPageName('MinistryReportDetail')
    jest.runAllTimers()
  })
  expect(screen.getByText('light,light,dark')).toBeTruthy()
  expect(barStyle()).toBe('dark-content')
  act(() => darkMode.overrideStatusBar({ backgroundColor: 'black', barStyle: 'light-content' }))
  expect(barStyle()).toBe('light-content')
  act(() => {
    darkMode.overrideStatusBar(null)
    darkMode.setCurrentPageName('Home')
    jest.runAllTimers()
  })
  expect(screen.getByText('dark,dark,dark')).toBeTruthy()
  jest.useRealTimers()
})
