import type { DocumentPicker } from './types'

export * from './types'
export const documentPicker = {} as DocumentPicker
