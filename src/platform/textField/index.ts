import type { TextField } from './types'

export * from './types'

export const keepFocus: TextField['keepFocus'] = {}

export const nativeField: TextField['nativeField'] = {}
