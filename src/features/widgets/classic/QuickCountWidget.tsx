import { useEffect, useState } from 'react'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { type QuickCountActionEvent, WidgetQuickCount, WidgetQuickCountAction } from '@/uikit'
import { loadQuickCount, type QuickCountData } from './quickCountData'

interface Props {
  /** The index of the row in a feed, or the number of the section below a story. */
  cardPositionIndex: number
  /** Not used here: the list reads this prop from the element, as its item type. */
  flashListItemType?: string
}

/** The counts of an election, if the feature flag is on. */
export function QuickCountWidget({ cardPositionIndex }: Props) {
  const isEnabled = useFeature().isActive(FeatureFlagConstant.QUICK_COUNT_WIDGET)
  return isEnabled ? <Counts index={cardPositionIndex} /> : null
}

function Counts({ index }: { index: number }) {
  const { Track, trackEvent } = useTracking({ card: CardTypes.QUICK_AND_REAL_COUNT })
  const [counts, setCounts] = useState<QuickCountData | null>(null)
  useEffect(() => {
    loadQuickCount().then(setCounts)
  }, [])
  if (!counts) return null
  const { quickCount } = counts.data
  const total_position = quickCount.length

  const track = ({ action, data, index = 0 }: QuickCountActionEvent) => {
    const menu_name = data?.source
    switch (action) {
      case WidgetQuickCountAction.CLICK_BANNER:
        return trackEvent({ name: EventTypes.CLICK_BANNER })
      case WidgetQuickCountAction.SHRINK:
        return trackEvent({ name: EventTypes.CLICK_EXPAND_LESS })
      case WidgetQuickCountAction.EXPAND:
        trackEvent({ name: EventTypes.CLICK_EXPAND_MORE })
        return trackEvent({
          name: EventTypes.SCROLL_VIEW_REAL_COUNT,
          context: { menu_name, object_position: 1, total_position: 1 },
        })
      default:
        return trackEvent({
          name: EventTypes.SCROLL_VIEW_QUICK_COUNT,
          context: { menu_name, object_position: index + 1, total_position },
        })
    }
  }

  return (
    <Track>
      <ScrollTracking
        id="widgetQuickCount"
        index={index}
        scrollType={EventTypes.SCROLL_VIEW_QUICK_COUNT}
        context={{ menu_name: quickCount[0]?.source, card_position: 1, total_position }}
      >
        <WidgetQuickCount {...counts} onClick={track} />
      </ScrollTracking>
    </Track>
  )
}
