import type { ReactNode } from 'react'

export interface AdBannerProps {
  adUnitID: string
  /** Width and height as in "320x320". By default an ad is as wide as the screen. */
  size?: string
  targeting?: Record<string, string>
  publisherProvidedId?: string
  contentUrl?: string
  /** Called if no ad can be loaded. If ads are off, it is called at once. */
  onFailed: () => void
}

export interface NativeAdRequest {
  adUnitID: string
  targeting: Record<string, string>
}

export interface LoadedNativeAd {
  /** Fills its parent, and needs a dark background. */
  view: ReactNode
  destroy(): void
}

export interface AdsModule {
  /**
   * Resolves to null if ads are off or the request fails. On Android the promise never settles if no ad is available.
   */
  loadNativeAd(request: NativeAdRequest): Promise<LoadedNativeAd | null>
  AdBanner(props: AdBannerProps): ReactNode
}
