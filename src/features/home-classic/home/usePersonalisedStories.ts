import { NetworkStatus } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { DataError } from '@/core/data/errors'
import { mergingHook } from '@/core/data/queryHooks'
import type { GetPersonalisationFeed, StoryCursor, StoryMini } from '@/core/data/types'
import { crashlytics } from '@/platform/crashlytics'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import GetPersonalisationFeedQuery from '../operations/GetPersonalisationFeedQuery'
import { getCurrentUserLikeObjects } from './getCurrentUserLikeObjects'

const page = { size: 10, cursorType: 'PAGE' } as const

const useGetPersonalisationFeed = mergingHook(GetPersonalisationFeedQuery)

/** The feed that the service has put together for the reader, and everything that its answers set off. */
export function usePersonalisedStories(aliasID: string, onReloaded: () => void) {
  const client = useApolloClient()
  const { triggerAlert } = useAlert()
  // Only the first page goes through the cache, where each would cost the reader frames.
  const [laterPages, setLaterPages] = useState<StoryCursor[]>([])
  const [isFetchingMore, setIsFetchingMore] = useState(false)

  const reportFailure = (error: DataError) => {
    const message = t('common:error.refresh-data.content', 'Gagal memuat ulang, mohon coba lagi')
    triggerAlert({ message, position: 'sticky', variant: 'danger' })
    crashlytics.recordError(error)
  }
  const feed = useGetPersonalisationFeed({
    variables: { ...page, cursor: '1', aliasID },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: { singleFetch: true },
    onError: reportFailure,
  })
  const { data, networkStatus } = feed
  const pages = data?.GetPersonalisationFeed ? [data.GetPersonalisationFeed, ...laterPages] : []

  const askForLikes = (stories: readonly StoryMini[]) =>
    getCurrentUserLikeObjects({
      client,
      likeObjects: stories.map(({ id }) => ({ objectID: id, objectType: 'STORY' })),
    })
  const firstStories = data?.GetPersonalisationFeed?.edges ?? []
  const askForFirstLikes = useEffectEvent(() => askForLikes(firstStories))
  const hasStories = firstStories.length > 0
  useEffect(() => {
    if (hasStories) askForFirstLikes()
  }, [hasStories])

  const reloadCount = useRef(0)
  const beginAnew = useEffectEvent(() => {
    reloadCount.current += 1
    setLaterPages([])
    onReloaded()
  })
  const wasRefetching = useRef(false)
  useEffect(() => {
    if (wasRefetching.current && networkStatus === NetworkStatus.ready) beginAnew()
    wasRefetching.current = networkStatus === NetworkStatus.refetch
  }, [networkStatus])

  const addPage = ({ data: next }: { data?: GetPersonalisationFeed }) => {
    const nextPage = next?.GetPersonalisationFeed
    if (!nextPage) return
    setLaterPages(before => [...before, nextPage])
    askForLikes(nextPage.edges)
  }
  const fetchMore = () => {
    const cursor = pages.at(-1)?.cursorInfo.nextCursor
    if (!cursor || !aliasID) return
    setIsFetchingMore(true)
    // A page that a reload has overtaken doesn't follow the new first one.
    const askedAt = reloadCount.current
    client
      .query<GetPersonalisationFeed>({
        query: GetPersonalisationFeedQuery.query,
        variables: { ...page, cursor, aliasID },
        context: { ...GetPersonalisationFeedQuery.defaultContext, singleFetch: true },
        fetchPolicy: 'no-cache',
      })
      .then(answer => askedAt === reloadCount.current && addPage(answer), reportFailure)
      .finally(() => setIsFetchingMore(false))
  }

  return {
    stories: pages.flatMap(({ edges }) => edges),
    loading: feed.loading || isFetchingMore,
    /** There is nothing to show. */
    hasFailed: !data && Boolean(feed.error),
    fetchMore,
    reload() {
      feed.refetch().catch(() => {})
    },
  }
}
