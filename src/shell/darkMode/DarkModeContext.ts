import { createContext } from 'react'
import type { Scheme } from '@/platform/colorScheme'
import type { BarStyle } from '@/platform/systemBars'

/** The reader's choice. */
export const ThemeState = { Light: 'light', Dark: 'dark', Auto: 'auto' } as const
export type ThemeState = (typeof ThemeState)[keyof typeof ThemeState]

/** The first kit generation's names of the two themes. */
export const ThemeName = { DefaultLight: 'default-light', DefaultDark: 'default-dark' } as const
export type ThemeName = (typeof ThemeName)[keyof typeof ThemeName]

export interface StatusBarLook {
  backgroundColor: string
  barStyle: BarStyle
}

interface DarkMode {
  colorScheme: Scheme | null
  themeState: ThemeState
  setThemeState: (themeState: ThemeState) => void
  /** Imposes a look for as long as a screen needs it; null gives the bar back to the theme. */
  overrideStatusBar: (look: StatusBarLook | null) => void
  overrideStatusBarStyle: StatusBarLook | null
  /** The navigation roots report the focused route, since some are always light. */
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
