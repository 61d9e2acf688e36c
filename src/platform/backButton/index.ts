import type { BackButton } from './types'

export * from './types'
export const backButton = {} as BackButton
