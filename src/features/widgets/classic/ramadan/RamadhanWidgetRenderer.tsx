import { useNavigation } from '@react-navigation/native'
import { RouteActions } from '@/navigation/routes'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { getBannerContent, TimeSignalBannerView } from '../../ramadan/TimeSignalBannerView'
import { getTimeSignalContext } from '../../ramadan/timeSignalBrand'
import { useRamadhanEvent } from '../../ramadan/useRamadhanEvent'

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
  const event = useRamadhanEvent()
  const { timeSignalBrand: brand, region } = event
  if (!brand) return null
  const context = getTimeSignalContext(brand, region)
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
        {...getBannerContent(brand, event)}
        onClickLoadMore={() =>
          navigation.dispatch(RouteActions.push('RamadhanDetail', { city: region.value }))
        }
      />
    </ScrollTracking>
  )
}
