import { ContentFeedObjectType, ContentFeedSortType, CursorType } from '@/core/data/schemaTypes'
import type { FindContentFeed, QuickStory } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { useFindContentFeedQuery } from '@/features/home/operations/FindContentFeedQuery'
import { getFeedCursor } from '@/features/running-news/useFindPrevNextContentFeedByCollectionSlug'

export interface NeighbourOptions {
  collectionId: string
  story: LoadedStory | QuickStory | null | undefined
}

/** The contents right before and right after a story in a collection, by date of publication. */
export function useFindPrevNextCollectionContentFeed({ collectionId, story }: NeighbourOptions) {
  const getQueryOptions = (cursorType: CursorType) => ({
    variables: {
      size: 2,
      cursor: getFeedCursor(story),
      cursorType,
      sortType: ContentFeedSortType.PUBLISHED_AT_DESC,
      filters: {
        collectionID: collectionId,
        storyTypes: [ContentFeedObjectType.STORY, ContentFeedObjectType.QUICK_STORY],
      },
    },
    // The cache merges all pages of a feed into one list, regardless of the story that they were fetched for.
    fetchPolicy: 'no-cache' as const,
    notifyOnNetworkStatusChange: true,
    skip: !story || !collectionId,
  })
  const after = useFindContentFeedQuery(getQueryOptions(CursorType.AFTER))
  const before = useFindContentFeedQuery(getQueryOptions(CursorType.BEFORE))

  return {
    data: story && {
      nextContentFeed: findNeighbour(after.data, story.id),
      prevContentFeed: findNeighbour(before.data, story.id),
    },
    error: after.error ?? before.error,
    loading: after.loading || before.loading,
    async refetch() {
      try {
        await after.refetch()
        await before.refetch()
      } catch {
        // The query's result has the error.
      }
    },
  }
}

/** Finds the first story or quick story that isn't the current one. The response can also contain other types. */
function findNeighbour(data: FindContentFeed | undefined, storyID: string) {
  for (const { object } of data?.FindContentFeed?.edges ?? []) {
    const isStory = object?.__typename === 'Story' || object?.__typename === 'QuickStory'
    if (isStory && object.id !== storyID) return object
  }
  return undefined
}
