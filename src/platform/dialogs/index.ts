import type { Dialogs } from './types'

export * from './types'
export const dialogs = {} as Dialogs
