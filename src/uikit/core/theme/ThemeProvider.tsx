import { createContext, type ReactNode, useContext } from 'react'
import type { Theme, ThemeType } from './createTheme'
import { getTheme } from './getTheme'

/**
 * The current theme. `uikit` and `uikit2` share this context, so the value can be a theme of either kit. The themes of
 * the two kits have only `type` in common.
 */
export const StyledThemeContext = createContext<{ type: ThemeType }>(getTheme())

export function ThemeProvider({ theme, children }: { theme: Theme; children?: ReactNode }) {
  return <StyledThemeContext value={theme}>{children}</StyledThemeContext>
}

/** This kit's light or dark theme, even if the nearest provider has a theme of `uikit2`. */
export function useTheme(): Theme {
  return getTheme(`default-${useContext(StyledThemeContext).type}`)
}
