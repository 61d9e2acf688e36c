import { BannerAdSize, GAMBannerAd, NativeAd } from 'react-native-google-mobile-ads'
import { settings } from '@/settings'
import { NativeAdPage } from './NativeAdPage'
import { NoAd } from './NoAd'
import type { AdBannerProps, AdsModule } from './types'

export * from './types'

/** Ads are off unless a build sets `PUBLIC_AD_UNIT_ID`. The default is "0". */
const isOn = !['', '0'].includes(settings.PUBLIC_AD_UNIT_ID)

export const AdBanner = isOn ? VendorBanner : NoAd

function VendorBanner({ adUnitID, size, targeting, onFailed, ...request }: AdBannerProps) {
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

export const loadNativeAd: AdsModule['loadNativeAd'] = async ({ adUnitID, targeting }) => {
  if (!isOn) return null
  const request = NativeAd.createForAdRequest(adUnitID, { customTargeting: targeting })
  const ad = await request.catch(() => null)
  return ad && { view: <NativeAdPage ad={ad} />, destroy: () => ad.destroy() }
}
