import type { Location } from './types'

export * from './types'
export const location = {} as Location
