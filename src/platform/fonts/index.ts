import type { Fonts } from './types'

export * from './types'
export const fonts = {} as Fonts
