import { useEffect, useMemo, useState } from 'react'
import type { CardProps } from '@/features/sharing/instagram/cardParts'
import { InstagramStoriesShare } from '@/features/sharing/instagram/InstagramStoriesShare'
import { getStickerLink } from '@/features/sharing/shareData'
import { allApps, DirectShareRow } from '@/features/sharing/slider/DirectShareView'
import { failedToShare } from '@/features/sharing/slider/failedToShare'
import { useShareSlider } from '@/features/sharing/slider/useShareSlider'
import { generateShareID, generateShareLink } from '@/shell/sharedUtils'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import {
  DEFAULT_CITY,
  extractImagesFromExternal,
  TimeSignalIGShare,
  type TimeSignalRegion,
  type TimeSignalSchedule,
  useTheme,
  useUikit,
} from '@/uikit'
import { getSponsorColors, type TimeSignalBrand } from '../../ramadan/timeSignalBrand'

interface DayProps {
  timeSignalBrand: TimeSignalBrand
  region: TimeSignalRegion
  currentPrayerSchedule: TimeSignalSchedule
}

export function RamadhanShare({
  trackingContext,
  ...day
}: DayProps & { trackingContext: Record<string, unknown> }) {
  const textColor = useTheme().common.component.text
  const [isInstagramShown, setIsInstagramShown] = useState(false)
  const slug = `jadwal-imsakiyah-ramadhan/${day.region.value}`
  const title = `Jadwal Imsakiyah ${day.currentPrayerSchedule.hijriahDate}`
  // Memoized, so that the link and the events have the same share id until the city or the day changes.
  const data = useMemo(() => {
    const shareID = generateShareID()
    const url = generateShareLink({ path: `/${slug}`, shareID, campaign: 'share' })
    return { title, shareID, url, message: `${title} ${url}` }
  }, [slug, title])
  const { trackEvent } = useTracking({ context: { ...trackingContext, share_id: data.shareID } })

  const { shareActionHandler } = useShareSlider({
    getData: () => data,
    config: allApps,
    onShare(medium) {
      trackEvent({ name: EventTypes.CLICK_SHARE, context: { medium } })
      if (medium === 'instagram_story') setIsInstagramShown(true)
    },
    onCopy: () => trackEvent({ name: EventTypes.CLICK_COPY_TO_CLIPBOARD }),
    onFailure: failedToShare,
  })

  return (
    <DirectShareRow appearance={{ textColor }} onShare={shareActionHandler}>
      <InstagramStoriesShare
        isVisible={isInstagramShown}
        handleSwipeClosed={() => setIsInstagramShown(false)}
        shareUrl={getStickerLink(slug, data.shareID)}
        loadComponent={onLoadEnd => (
          <InstagramRamadhanShareComponent {...day} onLoadEnd={onLoadEnd} />
        )}
      />
    </DirectShareRow>
  )
}

function InstagramRamadhanShareComponent(props: DayProps & CardProps) {
  const { timeSignalBrand: brand, region, currentPrayerSchedule, onLoadEnd } = props
  const { toCDN } = useUikit()
  const source = brand.igStoriesBgImage
  const background =
    extractImagesFromExternal(source)?.src ?? toCDN(source, 'best', 960, [9, 16], null, false, true)
  // Without a background picture there is no load event to wait for.
  useEffect(() => {
    if (!background) onLoadEnd(true)
  }, [background, onLoadEnd])
  return (
    <TimeSignalIGShare
      backgroundImageUrl={background}
      region={region.label || DEFAULT_CITY}
      currentPrayerSchedule={currentPrayerSchedule}
      colorConfiguration={getSponsorColors(brand)}
      onLoadEnd={onLoadEnd}
    />
  )
}
