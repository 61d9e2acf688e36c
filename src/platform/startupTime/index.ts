import type { StartupTime } from './types'

export * from './types'
export const startupTime = {} as StartupTime
