import { createContext, type ReactNode, useContext } from 'react'
import type { Theme, ThemeType } from './createTheme'
import { getTheme } from './getTheme'

/**
 * The theme that styled components draw with. Both kits provide through this one context, so what
 * it holds may be a theme of the other kit; they have only `type` in common.
 */
export const StyledThemeContext = createContext<{ type: ThemeType }>(getTheme())

export function ThemeProvider({ theme, children }: { theme: Theme; children?: ReactNode }) {
  return <StyledThemeContext value={theme}>{children}</StyledThemeContext>
}

/** This kit's theme for the look in scope, also below a provider of the other kit. */
export function useTheme(): Theme {
  return getTheme(`default-${useContext(StyledThemeContext).type}`)
}
