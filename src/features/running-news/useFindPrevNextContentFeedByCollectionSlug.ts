import { ContentFeedSortType, CursorType } from '@/core/data/schemaTypes'
import type { FindContentFeedByCollectionSlug, QuickStory } from '@/core/data/types'
import type { CardStory } from '@/core/records/cardRecords'
import { useFindContentFeedByCollectionSlugQuery } from './operations/FindContentFeedByCollectionSlugQuery'

/** The types of stories in a thread. */
export type ThreadStory = CardStory | QuickStory

interface Options {
  collectionSlug?: string | null
  story?: ThreadStory | null
}

/** Fetches the entries right before and right after a story in its collection. */
export function useFindPrevNextContentFeedByCollectionSlug({ collectionSlug, story }: Options) {
  const cursor = getFeedCursor(story)
  const skip = !cursor || !collectionSlug
  const getQueryOptions = (cursorType: CursorType) => ({
    variables: {
      collectionSlug: collectionSlug ?? '',
      cursor,
      cursorType,
      size: 2,
      sortType: ContentFeedSortType.PUBLISHED_AT_DESC,
    },
    skip,
  })
  const after = useFindContentFeedByCollectionSlugQuery(getQueryOptions(CursorType.AFTER))
  const before = useFindContentFeedByCollectionSlugQuery(getQueryOptions(CursorType.BEFORE))

  return {
    data: story
      ? {
          nextContentFeed: findOther(after.data, story.id),
          prevContentFeed: findOther(before.data, story.id),
        }
      : null,
    newer: after.data?.FindContentFeedByCollectionSlug,
    error: after.error ?? before.error,
    loading: after.loading || before.loading,
    async refetch() {
      if (skip) return
      await after
        .refetch()
        .then(() => before.refetch())
        .catch(() => {})
    },
  }
}

/** Feeds use the time of a story as its cursor. */
export const getFeedCursor = (story: Options['story']) =>
  (story?.__typename === 'QuickStory' ? story.createdAt : story?.publishedAt) ?? ''

/** The response can contain the story itself as its first entry. */
function findOther(data: FindContentFeedByCollectionSlug | undefined, storyID: string) {
  const edges = data?.FindContentFeedByCollectionSlug?.edges ?? []
  return edges.find(({ object }) => object && object.id !== storyID)?.object ?? null
}
