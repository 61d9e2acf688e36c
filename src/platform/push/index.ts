import type { Push } from './types'

export * from './types'
export const push = {} as Push
