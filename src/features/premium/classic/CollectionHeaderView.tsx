import type { Collection } from '@/core/data/types'
import { CardNames, EventTypes, StoryTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CollectionHeaderCard } from './CollectionHeaderCard'
import { getCollectionTrackingContext } from './collectionFlags'

interface Props {
  collection?: Collection | null
  /**
   * For all pages except the collection's own page: hides the video, and links the cover and the title to that page.
   */
  hideCover?: boolean
}

/** The header of a premium collection. */
export function CollectionHeaderView({ collection, hideCover }: Props) {
  useTracking(
    {
      name: EventTypes.SCROLL_VIEW_COLLECTION,
      context: {
        ...getCollectionTrackingContext(collection),
        card_name: CardNames.LORVANTA_PLUS_SINGLE,
        story_type: StoryTypes.LORVANTA_PLUS,
      },
    },
    { dispatchOnMount: true },
  )
  return (
    <CollectionHeaderCard
      data={{
        collectionID: collection?.id ?? '',
        slug: collection?.slug ?? '',
        title: collection?.title ?? '',
        description: collection?.description ?? '',
        image: collection?.coverMedia?.externalURL ?? '',
        video: collection?.videoDescriptionLink ?? '',
      }}
      config={new Set(collection?.productInfo ? ['PAID COLLECTION'] : [])}
      hideCover={hideCover}
      to={hideCover && collection ? `/lorvanta-plus/${collection.slug}` : undefined}
    />
  )
}
