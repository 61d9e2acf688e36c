import type { ReactNode } from 'react'
import type { Theme } from './createTheme'
import { useTheme } from './ThemeProvider'

export function ThemeConsumer({ children }: { children: (theme: Theme) => ReactNode }) {
  return children(useTheme())
}
