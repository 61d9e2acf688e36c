import { createContext, type ReactNode, useContext } from 'react'
import type { Theme, ThemeType } from './createTheme'
import { getTheme } from './getTheme'

/**
 * The current theme, which both kits provide and read through this one context. It can be a theme of the other kit, and
 * the two kits' themes have only `type` in common.
 */
export const StyledThemeContext = createContext<{ type: ThemeType }>(getTheme())

export function ThemeProvider({ theme, children }: { theme: Theme; children?: ReactNode }) {
  return <StyledThemeContext value={theme}>{children}</StyledThemeContext>
}

/** This kit's light or dark theme, also inside a provider of the other kit. */
export function useTheme(): Theme {
  return getTheme(`default-${useContext(StyledThemeContext).type}`)
}
