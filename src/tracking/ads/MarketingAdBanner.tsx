import { type ReactNode, useState } from 'react'
import { AdBanner } from '@/platform/ads'
import { settings } from '@/settings'
import { ThemeConsumer, View } from '@/uikit'
import type { AdName } from './getAdConfig'
import { useCheckAdsEligibility } from './useCheckAdsEligibility'

interface Props {
  adName: AdName
  config?: string[]
  /** Rendered below the banner, and only together with it. */
  children?: ReactNode
}

/** An ad banner. If it fails to load, it stays hidden until the component mounts again. */
export function MarketingAdBanner({ adName, config = [], children }: Props) {
  const [{ isEligible, adConfig }] = useCheckAdsEligibility([{ adName }])
  const [hasFailed, setHasFailed] = useState(false)
  if (!isEligible || !adConfig || hasFailed) return null
  const isPadded = !config.includes('NO_PADDING')
  return (
    <ThemeConsumer>
      {theme => (
        <View
          qaTag="homepage-marketing-banner"
          flexDirection="column"
          flexAlignItems="center"
          flexJustifyContent="center"
          backgroundColor={theme.common.background.primary}
          borderBottomColor={theme.common.background.secondary}
          paddingY={isPadded ? 12 : 0}
          borderBottomWidth={isPadded ? 8 : 0}
        >
          <AdBanner
            adUnitID={adConfig.adUnitID}
            size={adConfig.options.adSizes}
            targeting={{ group: 'lorvanta' }}
            publisherProvidedId="provider_id_lorvanta"
            contentUrl={`https://${settings.OWN_WEB_HOST}`}
            onFailed={() => setHasFailed(true)}
          />
          {children}
        </View>
      )}
    </ThemeConsumer>
  )
}
