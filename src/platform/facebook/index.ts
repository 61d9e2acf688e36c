import type { Facebook } from './types'

export * from './types'
export const facebook = {} as Facebook
