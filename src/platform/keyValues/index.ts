import type { KeyValues } from './types'

export * from './types'
export const keyValues = {} as KeyValues
