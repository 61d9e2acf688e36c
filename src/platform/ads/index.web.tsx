import type { AdsModule } from './types'

export { NoAd as AdBanner } from './NoAd'
export * from './types'

export const loadNativeAd: AdsModule['loadNativeAd'] = async () => null
