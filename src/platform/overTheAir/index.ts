import type { OverTheAir } from './types'

export * from './types'
export const overTheAir = {} as OverTheAir
