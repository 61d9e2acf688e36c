import type { Orientation } from './types'

export * from './types'
export const orientation = {} as Orientation
