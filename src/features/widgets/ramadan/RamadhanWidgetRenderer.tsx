import { useNavigation } from '@react-navigation/native'
import { RouteActions } from '@/navigation/routes'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { TimeSignalBannerView } from './TimeSignalBannerView'
import { useRamadhanEvent } from './useRamadhanEvent'

interface Props {
  /** The row of the list. */
  index: number
  /** Read by the list. */
  flashListItemType?: string
}

/** Today's prayer times, while the flag of the fasting month is on and they have a sponsor. */
export function RamadhanWidgetRenderer({ index }: Props) {
  const isOn = useFeature().isActive(FeatureFlagConstant.TIME_SIGNAL)
  return isOn ? <RamadhanWidget index={index} /> : null
}

function RamadhanWidget({ index }: Props) {
  const navigation = useNavigation()
  const { timeSignalBrand: brand, region, ramadhanLocations, ...event } = useRamadhanEvent()
  if (!brand) return null
  const context = {
    brand_name: brand.brandName,
    video: brand.videoURL ? 'yes' : 'no',
    province_name: region.data.province,
  }
  return (
    <ScrollTracking
      id="widget-time-signal"
      index={index}
      scrollType={EventTypes.SCROLL_VIEW_TIME_SIGNAL}
      card={CardTypes.TIME_SIGNAL}
      context={context}
    >
      <TimeSignalBannerView
        trackingContext={context}
        videoURL={brand.videoURL}
        bannerURL={brand.banner.imageWidget}
        fontColor={brand.fontColor}
        backgroundColor={brand.backgroundColor}
        schedule={event.currentPrayerSchedule}
        defaultRegion={region}
        // Without the list, the selector still has to say whose times these are.
        regions={ramadhanLocations.length > 0 ? ramadhanLocations : [region]}
        onSelectRegion={event.setRegion}
        onClickLoadMore={() =>
          navigation.dispatch(RouteActions.push('RamadhanDetail', { city: region.value }))
        }
      />
    </ScrollTracking>
  )
}
