import type { ImagePicker } from './types'

export * from './types'
export const imagePicker = {} as ImagePicker
