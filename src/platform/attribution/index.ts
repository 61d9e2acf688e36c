import type { Attribution } from './types'

export * from './types'
export const attribution = {} as Attribution
