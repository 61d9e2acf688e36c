import type { CollectionSimple } from '@/core/data/types'
import { CollectionCard } from '@/uikit'
import { type CardPosition, CollectionCardTracking } from './CollectionCardTracking'
import { getCollectionFlags } from './collectionFlags'

interface Props {
  collection: CollectionSimple
  qaTag?: string
  width?: number
  /** Gives the card a fixed share of the window's width, and ignores `width`. */
  fixedWidth?: boolean
  /** The index of the card's row in the list. */
  index?: number
  triggerTrackScrollOnMount?: boolean
  tracking?: CardPosition
}

/** The cover of a collection. A press opens its page. */
export function CollectionCardView({ collection, ...props }: Props) {
  const flags = getCollectionFlags(collection)
  const config = props.fixedWidth ? new Set([...flags, 'FIXED WIDTH']) : flags
  const data = {
    image: collection.coverMedia?.externalURL ?? undefined,
    footer: { title: collection.title ?? '', storyCount: collection.storiesCount ?? 0 },
  }
  return (
    <CollectionCardTracking
      {...props.tracking}
      collection={collection}
      config={config}
      trackingKeyIndex={props.index}
      triggerTrackScrollOnMount={props.triggerTrackScrollOnMount}
    >
      {trackClick => (
        <CollectionCard
          data={data}
          config={config}
          paths={new Map([['IMAGE', `/lorvanta-plus/${collection.slug}`]])}
          handler={trackClick}
          width={props.width}
          qaTag={props.qaTag}
        />
      )}
    </CollectionCardTracking>
  )
}
