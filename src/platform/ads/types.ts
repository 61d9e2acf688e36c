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

export interface AdsModule {
  AdBanner(props: AdBannerProps): ReactNode
}
