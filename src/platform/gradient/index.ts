import type { GradientModule } from './types'

export * from './types'
export const { Gradient } = {} as GradientModule
