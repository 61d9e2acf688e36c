import { type ReactNode, use, useEffect } from 'react'
import { systemBars } from '@/platform/systemBars'
import { DarkModeContext } from '@/shell/darkMode/DarkModeContext'

interface Props {
  /** The background colour of the pages in the current interface. */
  color: string
  /** Whether dark buttons are readable on this colour. */
  isLight: boolean
  children?: ReactNode
}

/** Gives Android's navigation bar the colour of the page. */
export function NavigationBarColor({ color, isLight, children }: Props) {
  const { overrideStatusBarStyle: override } = use(DarkModeContext)
  const shown = override?.backgroundColor ?? color
  const barStyle = override?.barStyle ?? (isLight ? 'dark-content' : 'light-content')
  const buttons = barStyle === 'dark-content' ? 'dark' : 'light'
  useEffect(() => systemBars.setNavigationBarColor(shown, buttons), [shown, buttons])
  return children
}
