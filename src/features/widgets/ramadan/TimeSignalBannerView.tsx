import { useVisitNumber } from '@/navigation/useLeave'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import {
  EmbedYoutubeVideoReqHeaders,
  getTheme,
  ThemeProvider,
  TimeSignalBanner,
  type TimeSignalBannerProps,
} from '@/uikit'
import type { TimeSignalBrand } from './timeSignalBrand'
import type { RamadhanEvent } from './useRamadhanEvent'

interface Props extends Omit<TimeSignalBannerProps, 'videoReqHeaders'> {
  trackingContext: Record<string, unknown>
}

/** The kit's banner with its events. It keeps its sponsor's colours in the dark too. */
export function TimeSignalBannerView({ trackingContext, ...banner }: Props) {
  const { trackEvent } = useTracking({ card: CardTypes.TIME_SIGNAL, context: trackingContext })
  const visit = useVisitNumber()
  return (
    <ThemeProvider theme={getTheme('default-light')}>
      <TimeSignalBanner
        key={visit}
        {...banner}
        videoReqHeaders={EmbedYoutubeVideoReqHeaders}
        onClickLoadMore={() => {
          trackEvent({ name: EventTypes.CLICK_JADWAL_LENGKAP_RAMADHAN })
          banner.onClickLoadMore?.()
        }}
        onPlayVideo={() => {
          trackEvent({ name: EventTypes.CLICK_PLAY_VIDEO, context: { url_link: banner.videoURL } })
          banner.onPlayVideo?.()
        }}
      />
    </ThemeProvider>
  )
}

/** What the banner shows, in the feeds as on the month's page. */
export const getBannerContent = (brand: TimeSignalBrand, event: RamadhanEvent) => ({
  videoURL: brand.videoURL,
  bannerURL: brand.banner.imageWidget,
  fontColor: brand.fontColor,
  backgroundColor: brand.backgroundColor,
  schedule: event.currentPrayerSchedule,
  defaultRegion: event.region,
  // Without the list, the selector still has to say whose times these are.
  regions: event.ramadhanLocations.length > 0 ? event.ramadhanLocations : [event.region],
  onSelectRegion: event.setRegion,
})
