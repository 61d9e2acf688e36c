import { type ReactNode, use, useEffect } from 'react'
import { systemBars } from '@/platform/systemBars'
import { DarkModeContext } from '@/shell/darkMode/DarkModeContext'

interface Props {
  /** Of the pages, in the kit that draws them. */
  color: string
  /** Whether dark buttons can be read on it. */
  isLight: boolean
  children?: ReactNode
}

/** Keeps the bar with Android's own buttons in the colour of the page above it. */
export function NavigationBarColor({ color, isLight, children }: Props) {
  const { overrideStatusBarStyle: override } = use(DarkModeContext)
  const shown = override?.backgroundColor ?? color
  const barStyle = override?.barStyle ?? (isLight ? 'dark-content' : 'light-content')
  const buttons = barStyle === 'dark-content' ? 'dark' : 'light'
  useEffect(() => systemBars.setNavigationBarColor(shown, buttons), [shown, buttons])
  return children
}
