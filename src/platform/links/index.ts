import type { Links } from './types'

export * from './types'
export const links = {} as Links
