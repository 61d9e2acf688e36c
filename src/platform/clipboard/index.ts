import type { Clipboard } from './types'

export * from './types'
export const clipboard = {} as Clipboard
