export { NoAd as AdBanner } from './NoAd'
export * from './types'
