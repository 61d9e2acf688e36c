import type { Files } from './types'

export * from './types'
export const files = {} as Files
