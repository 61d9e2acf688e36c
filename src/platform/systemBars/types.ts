export type BarStyle = 'dark-content' | 'light-content'

export interface SystemBars {
  setStatusBar(look: { style: BarStyle; backgroundColor?: string; isHidden?: boolean }): void
  /** Makes the icons in the status bar light, whatever `setStatusBar` has set, until the returned function is called. */
  showLightIcons(): () => void
  /** Android: the bar with the back and home buttons. */
  setNavigationBarColor(color: string, buttons: 'dark' | 'light'): void
}
