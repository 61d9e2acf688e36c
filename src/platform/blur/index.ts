import type { BlurModule } from './types'

export * from './types'
export const { Blur } = {} as BlurModule
