import type { ColorScheme } from './types'

export * from './types'
export const colorScheme = {} as ColorScheme
