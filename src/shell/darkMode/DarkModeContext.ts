import { createContext } from 'react'
import type { Scheme } from '@/platform/colorScheme'
import type { BarStyle } from '@/platform/systemBars'

/** The setting that the reader has chosen. */
export const ThemeState = { Light: 'light', Dark: 'dark', Auto: 'auto' } as const
export type ThemeState = (typeof ThemeState)[keyof typeof ThemeState]

/** The names of the light and the dark theme in `uikit`. */
export const ThemeName = { DefaultLight: 'default-light', DefaultDark: 'default-dark' } as const
export type ThemeName = (typeof ThemeName)[keyof typeof ThemeName]

export interface StatusBarStyle {
  backgroundColor: string
  barStyle: BarStyle
}

interface DarkMode {
  colorScheme: Scheme | null
  themeState: ThemeState
  setThemeState: (themeState: ThemeState) => void
  /** Overrides the status bar while a screen needs it. Null removes the override. */
  overrideStatusBar: (style: StatusBarStyle | null) => void
  overrideStatusBarStyle: StatusBarStyle | null
  /** Called by the navigators with the focused route, because some routes are always light. */
  setCurrentPageName: (name: string) => void
}

export const DarkModeContext = createContext<DarkMode>({
  colorScheme: null,
  themeState: ThemeState.Auto,
  setThemeState() {},
  overrideStatusBar() {},
  overrideStatusBarStyle: null,
  setCurrentPageName() {},
})
