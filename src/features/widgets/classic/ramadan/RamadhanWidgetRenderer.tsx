import { useNavigation } from '@react-navigation/native'
import { RouteActions } from '@/navigation/routes'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { getBannerContent, TimeSignalBannerView } from '../../ramadan/TimeSignalBannerView'
import { getTimeSignalContext } from '../../ramadan/timeSignalBrand'
import { useRamadhanEvent } from '../../ramadan/useRamadhanEvent'

interface Props {
  /** The index of the row in a feed, or the number of the section below a story. */
  index: number
  /** Not used here: the list reads this prop from the element, as its item type. */
  flashListItemType?: string
}

/** Today's prayer times in Ramadan, if the feature flag is on and there is a sponsor. */
export function RamadhanWidgetRenderer({ index }: Props) {
  const isEnabled = useFeature().isActive(FeatureFlagConstant.TIME_SIGNAL)
  return isEnabled ? <RamadhanWidget index={index} /> : null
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
