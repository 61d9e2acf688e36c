import type { Orientation } from './types'

export * from './types'

export const orientation: Orientation = {
  async lockToPortrait() {},
  async unlock() {},
}
