import type { Performance } from './types'

export * from './types'
export const performance = {} as Performance
