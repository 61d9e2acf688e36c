import type { SystemBars } from './types'

export * from './types'

export const systemBars: SystemBars = {
  setStatusBar() {},
  showLightIcons: () => () => {},
  setNavigationBarColor() {},
}
