import type { InAppUpdates } from './types'

export * from './types'
export const inAppUpdates = {} as InAppUpdates
