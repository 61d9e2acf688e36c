import { type ReactNode, useContext } from 'react'
import { StyledThemeContext } from '@/uikit/core/theme/ThemeProvider'
import type { ThemeType } from './buildTheme'

/** Passes on the current theme. It can come from either kit, and the two kits' themes have only `type` in common. */
export function ThemeConsumer({
  children,
}: {
  children: (theme: { type: ThemeType }) => ReactNode
}) {
  return children(useContext(StyledThemeContext))
}
