import type { TextField } from './types'

export * from './types'

export const keepFocus: TextField['keepFocus'] = {
  onMouseDown: event => event.preventDefault(),
}

export const nativeField = {
  fieldSizing: 'content',
  outlineStyle: 'none',
} as unknown as TextField['nativeField']
