import { type ReactNode, useContext } from 'react'
import { StyledThemeContext } from '@/uikit/core/theme/ThemeProvider'
import type { ThemeType } from './buildTheme'

/** Hands over the look in scope, which may be a theme of either kit: they share `type` alone. */
export function ThemeConsumer({
  children,
}: {
  children: (theme: { type: ThemeType }) => ReactNode
}) {
  return children(useContext(StyledThemeContext))
}
