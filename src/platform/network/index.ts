import type { Network } from './types'

export * from './types'
export const network = {} as Network
