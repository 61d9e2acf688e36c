import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent, useState } from 'react'
import type { DataError } from '@/core/data/errors'
import { useStoryPages } from '@/core/data/paging/useStoryPages'
import { failedRefreshes } from '@/core/data/pullToRefresh'
import { mergingHook } from '@/core/data/queryHooks'
import type { GetPersonalisationFeed, StoryMini } from '@/core/data/types'
import { getCurrentUserLikeObjects } from '@/features/feed/getCurrentUserLikeObjects'
import { crashlytics } from '@/platform/crashlytics'
import GetPersonalisationFeedQuery from '../operations/GetPersonalisationFeedQuery'

const page = { size: 10, cursorType: 'PAGE' } as const

const useGetPersonalisationFeed = mergingHook(GetPersonalisationFeedQuery)

/** The feed that the server composes for this reader. Also fetches the reader's likes for each page. */
export function usePersonalisedStories(aliasID: string, onReloaded: () => void) {
  const client = useApolloClient()
  const [reloadCount, setReloadCount] = useState(0)
  const [failureCount, setFailureCount] = useState(0)

  const reportFailure = (error: DataError) => {
    failedRefreshes.emit()
    crashlytics.recordError(error)
  }
  const feed = useGetPersonalisationFeed({
    variables: { ...page, cursor: '1', aliasID },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: { singleFetch: true },
    onError(error) {
      reportFailure(error)
      setFailureCount(count => count + 1)
    },
  })
  const { data } = feed

  const fetchLikes = (stories: readonly StoryMini[]) =>
    getCurrentUserLikeObjects({
      client,
      likeObjects: stories.map(({ id }) => ({ objectID: id, objectType: 'STORY' })),
    })
  const firstStories = data?.GetPersonalisationFeed?.edges ?? []
  const fetchFirstLikes = useEffectEvent(() => fetchLikes(firstStories))
  const hasStories = firstStories.length > 0
  useEffect(() => {
    if (hasStories) fetchFirstLikes()
  }, [hasStories])

  const { stories, hasMore, isFetchingMore, fetchMore } = useStoryPages({
    firstPage: data?.GetPersonalisationFeed,
    listKey: String(reloadCount),
    getNextCursor: ({ cursorInfo }) => aliasID && cursorInfo.nextCursor,
    async fetchPage(cursor) {
      const response = await client
        .query<GetPersonalisationFeed>({
          query: GetPersonalisationFeedQuery.query,
          variables: { ...page, cursor, aliasID },
          context: { ...GetPersonalisationFeedQuery.defaultContext, singleFetch: true },
          fetchPolicy: 'no-cache',
        })
        .catch(reportFailure)
      const next = response?.data?.GetPersonalisationFeed
      if (next) fetchLikes(next.edges)
      return next
    },
  })

  return {
    stories,
    /** How often the first page has failed, at the start or in a reload. */
    failureCount,
    loading: feed.loading || isFetchingMore,
    /** The first page couldn't be loaded. */
    hasFailed: !data && Boolean(feed.error),
    fetchMore: hasMore ? () => void fetchMore() : undefined,
    reload() {
      feed.refetch().then(
        () => {
          setReloadCount(count => count + 1)
          onReloaded()
        },
        // The query's `onError` has already handled the failure.
        () => {},
      )
    },
  }
}
