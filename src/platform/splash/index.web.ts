import type { Splash } from './types'

export * from './types'

export const splash: Splash = {
  keep() {},
  async hide() {},
}
