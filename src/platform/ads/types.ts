import type { ReactNode } from 'react'

export interface AdBannerProps {
  adUnitID: string
  /** Width and height as in "320x320"; the width of the screen when absent. */
  size?: string
  targeting?: Record<string, string>
  publisherProvidedId?: string
  contentUrl?: string
  /** Comes at once where there are no ads. */
  onFailed: () => void
}

export interface NativeAdRequest {
  adUnitID: string
  targeting: Record<string, string>
}

export interface LoadedNativeAd {
  /** Fills its parent, on a dark ground. */
  view: ReactNode
  destroy(): void
}

export interface AdsModule {
  /** Null where there is no ad. On Android a request that finds none never settles. */
  loadNativeAd(request: NativeAdRequest): Promise<LoadedNativeAd | null>
  AdBanner(props: AdBannerProps): ReactNode
}
