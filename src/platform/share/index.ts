import type { Share } from './types'

export * from './types'
export const share = {} as Share
