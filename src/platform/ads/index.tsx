import { BannerAdSize, GAMBannerAd } from 'react-native-google-mobile-ads'
import type { AdBannerProps } from './types'

export * from './types'

export function AdBanner({ adUnitID, size, targeting, onFailed, ...request }: AdBannerProps) {
  return (
    <GAMBannerAd
      unitId={adUnitID}
      sizes={[size ?? BannerAdSize.INLINE_ADAPTIVE_BANNER]}
      requestOptions={{
        customTargeting: targeting,
        publisherProvidedId: request.publisherProvidedId,
        contentUrl: request.contentUrl,
      }}
      onAdFailedToLoad={onFailed}
    />
  )
}
