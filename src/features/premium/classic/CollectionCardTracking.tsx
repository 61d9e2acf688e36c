import type { ReactNode } from 'react'
import type { CollectionSimple } from '@/core/data/types'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { getCollectionTrackingContext } from './collectionFlags'

/** The position of a card. `cardIndex` and `objectIndex` start at 0, the positions in tracking events at 1. */
export interface CardPosition {
  cardType?: string
  cardName?: string
  cardIndex?: number
  objectIndex?: number
}

interface Props extends CardPosition {
  collection: CollectionSimple
  /** The card's flags, from `getCollectionFlags`. */
  config: ReadonlySet<string>
  trackingKeyIndex?: number
  triggerTrackScrollOnMount?: boolean
  children: (trackClick: () => void) => ReactNode
}

/** Sends the impression event of a collection's card, and passes the card a function for the click event. */
export function CollectionCardTracking({ collection, config, children, ...props }: Props) {
  const { cardIndex, objectIndex } = props
  const { trackEvent, Track } = useTracking({
    card: props.cardType ?? CardTypes.REGULAR_LIST,
    context: {
      ...getCollectionTrackingContext(collection),
      card_name: props.cardName,
      card_position: cardIndex === undefined ? undefined : cardIndex + 1,
      object_position: objectIndex === undefined ? undefined : objectIndex + 1,
      collection_label: config.has('NEW') ? 'baru' : config.has('UPDATED') ? 'update' : 'non_label',
    },
  })
  return (
    <Track>
      <ScrollTracking
        id={collection.id}
        index={props.trackingKeyIndex ?? cardIndex}
        scrollType={EventTypes.SCROLL_VIEW_COLLECTION}
        triggerTrackScrollOnMount={props.triggerTrackScrollOnMount}
      >
        {children(() => trackEvent({ name: EventTypes.CLICK_COLLECTION }))}
      </ScrollTracking>
    </Track>
  )
}
