import type { ReactNode } from 'react'
import { CardNames, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'

export interface DigestTrackingData {
  cardIndex: number
  objectIndex?: number | null
  /** The page that shows the card. */
  position: string
  /** The name of the prop that contains the index of the card's row in the list. */
  trigger: 'cardIndex' | 'objectIndex'
}

interface Props extends DigestTrackingData {
  children: (onCardPressTrack: () => void) => ReactNode
}

export function SummaryNotificationCardTracking({ children, ...card }: Props) {
  const { cardIndex, objectIndex, position, trigger } = card
  const { trackEvent, Track } = useTracking({
    context: {
      card_name: CardNames.DIGEST,
      card_position: cardIndex + 1,
      object_position: objectIndex == null ? undefined : objectIndex + 1,
    },
  })
  return (
    <Track>
      <ScrollTracking
        id={`summaryNotificationCard:${position}`}
        index={card[trigger]}
        scrollType={EventTypes.SCROLL_VIEW_DIGEST}
      >
        {children(() => trackEvent({ name: EventTypes.CLICK_DIGEST }))}
      </ScrollTracking>
    </Track>
  )
}
