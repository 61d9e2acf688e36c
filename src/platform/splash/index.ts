import type { Splash } from './types'

export * from './types'
export const splash = {} as Splash
