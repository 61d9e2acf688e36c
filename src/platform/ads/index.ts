import type { AdsModule } from './types'

export * from './types'
export const { AdBanner } = {} as AdsModule
