import type { ViewShot } from './types'

export * from './types'
export const viewShot = {} as ViewShot
