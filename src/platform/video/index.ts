import type { VideoModule } from './types'

export * from './types'
export const { Video } = {} as VideoModule
