import type { WindowModule } from './types'

export * from './types'
export const { getWindowSize, useWindowSize, onWindowSizeChange } = {} as WindowModule
