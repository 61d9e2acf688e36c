import { createContext, type ReactNode, useContext } from 'react'
import { StyledThemeContext } from '@/uikit/core/theme/ThemeProvider'
import type { Theme } from './buildTheme'
import { theme as darkTheme } from './darkTheme'
import { theme as lightTheme } from './lightTheme'

const ThemeContext = createContext<Theme>(lightTheme)

/** The theme is light for every name but "dark". It also applies to the components of `uikit` inside the provider. */
export function ThemeProvider({ theme, children }: { theme?: string; children?: ReactNode }) {
  const value = themeByName(theme)
  return (
    <ThemeContext value={value}>
      <StyledThemeContext value={value}>{children}</StyledThemeContext>
    </ThemeContext>
  )
}

/** The theme of the nearest provider, or the named one. */
export function useTheme(name?: string): Theme {
  const current = useContext(ThemeContext)
  return name ? themeByName(name) : current
}

function themeByName(name: string | undefined) {
  return name === 'dark' ? darkTheme : lightTheme
}
