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

/** Says how a story card is tracked. Lists pass these options to their cards. */
export interface TrackElementOptions extends NewsCardTracking, Impression {
  /** The number of objects in the row. */
  objectGroupCount?: number | null
  parentObjectIndex?: number | null
  trackingKeyIndex?: number | null
  triggerType?: string | null
}

export type TrackOnNavigate = (name: string, userClick?: string) => void

/**
 * Adds a story card's fields to the events inside it, sends its impression, and passes `trackOnNavigate` to its child.
 */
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
    // This event comes from a card that is embedded in a story. It counts as part of the story's
    // body, without a card type.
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

/** Where the middle of the object lies in its row, in per cent. All objects of a row have the same size. */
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
