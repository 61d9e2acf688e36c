import type { ContentFeedItem } from '@/core/data/types'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import {
  type NeighbourOptions,
  useFindPrevNextCollectionContentFeed,
} from './useFindPrevNextCollectionContentFeed'

interface Options extends Pick<NeighbourOptions, 'story'> {
  skip?: boolean
}

/**
 * Fetches the breaking-news collection with this slug. `feed` has `story` and the stories of the collection that were
 * published right before and after it, newest first.
 */
export function useRunningNewsData(slug: string, { skip, story }: Options) {
  const lookup = useFindCollectionBySlugQuery({
    variables: { slug },
    notifyOnNetworkStatusChange: true,
    skip,
  })
  const collection = lookup.data?.FindCollectionBySlug
  const neighbours = useFindPrevNextCollectionContentFeed({
    collectionId: collection?.id ?? '',
    story,
  })
  const { nextContentFeed, prevContentFeed } = neighbours.data ?? {}
  const feed = [nextContentFeed, story, prevContentFeed].flatMap(object =>
    object ? toFeedItem(object) : [],
  )
  return {
    data: collection && feed.length > 0 ? { collection, feed } : undefined,
    loading: lookup.loading || neighbours.loading,
    refetch() {
      lookup.refetch().catch(() => {})
      void neighbours.refetch()
    },
  }
}

type FeedObject = NonNullable<ContentFeedItem['object']>

const toFeedItem = (object: FeedObject): ContentFeedItem => ({
  __typename: 'ContentFeedItem',
  object,
  objectID: object.id,
  objectType: objectTypes[object.__typename],
})

const objectTypes = {
  Story: 'STORY',
  QuickStory: 'QUICK_STORY',
  VideoStory: 'VIDEO_STORY',
  AudioStory: 'AUDIO_STORY',
} as const
