import type { ReactNode } from 'react'
import { CardTypes, EventTypes } from '../constants'
import { useTracking } from '../layer'
import {
  composeNewsCardTrackingObject,
  type NewsCardTracking,
  type TrackedStory,
} from './composeNewsCardTrackingObject'
import { ScrollTracking, type ScrollTrackingProps } from './ScrollTracking'

type Impression = Pick<
  ScrollTrackingProps,
  'scrollTrackHistory' | 'triggerTrackScrollOnMount' | 'triggerTrackKey' | 'scrollType'
>

/** How a story card is tracked, as lists hand it down. */
export interface TrackElementOptions extends NewsCardTracking, Impression {
  /** How many objects the row holds. */
  objectGroupCount?: number | null
  parentObjectIndex?: number | null
  trackingKeyIndex?: number | null
  triggerType?: string | null
}

export type TrackOnNavigate = (name: string, userClick?: string) => void

/** Declares the tracking part of a story card, sends its impression, and hands it its click tracking. */
export function TrackElement({
  story,
  scrollTrackHistory,
  triggerTrackScrollOnMount,
  triggerTrackKey,
  scrollType,
  children,
  ...options
}: TrackElementOptions & {
  story: TrackedStory
  children: (card: { trackOnNavigate: TrackOnNavigate }) => ReactNode
}) {
  const part = composeNewsCardTrackingObject({ story, ...options })
  const around = useTracking()
  const card = useTracking(part)

  const trackOnNavigate: TrackOnNavigate = (name, userClick) => {
    if (name !== EventTypes.CLICK_URL) {
      return card.trackEvent({ name, context: { user_click: userClick } })
    }
    // An embedded card is part of the story's body and has no kind of its own.
    const { object_card_type: _, ...context } = part.context ?? {}
    around.trackEvent({ ...part, name, card: CardTypes.BODY_CONTENT, context })
  }

  return (
    <card.Track>
      <ScrollTracking
        id={story.id}
        index={rowOf(options)}
        card={options.cardType}
        itemPositionPercentage={middleOf(options)}
        {...{ scrollTrackHistory, triggerTrackScrollOnMount, triggerTrackKey, scrollType }}
      >
        {children({ trackOnNavigate })}
      </ScrollTracking>
    </card.Track>
  )
}

/** The middle of the object's equal share of its row, in per cent. */
function middleOf({ objectGroupCount, objectIndex }: TrackElementOptions) {
  if (objectGroupCount == null || objectIndex == null) return undefined
  return (100 / objectGroupCount) * (objectIndex + 0.5)
}

function rowOf({
  trackingKeyIndex,
  parentObjectIndex,
  cardIndex,
  objectIndex,
  triggerType,
}: TrackElementOptions) {
  const ownIndex = cardIndex == null || triggerType === 'OBJECT_INDEX' ? objectIndex : cardIndex
  return trackingKeyIndex ?? parentObjectIndex ?? ownIndex
}
