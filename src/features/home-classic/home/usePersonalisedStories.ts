import { NetworkStatus } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { DataError } from '@/core/data/errors'
import { mergingHook } from '@/core/data/queryHooks'
import type { GetPersonalisationFeed, StoryMini } from '@/core/data/types'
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
  const stories = data?.GetPersonalisationFeed?.edges ?? []

  const askForLikes = (shown: StoryMini[]) =>
    getCurrentUserLikeObjects({
      client,
      likeObjects: shown.map(({ id }) => ({ objectID: id, objectType: 'STORY' })),
    })
  const askForFirstLikes = useEffectEvent(() => askForLikes(stories))
  const hasStories = stories.length > 0
  useEffect(() => {
    if (hasStories) askForFirstLikes()
  }, [hasStories])

  const reloaded = useEffectEvent(onReloaded)
  const wasRefetching = useRef(false)
  useEffect(() => {
    if (wasRefetching.current && networkStatus === NetworkStatus.ready) reloaded()
    wasRefetching.current = networkStatus === NetworkStatus.refetch
  }, [networkStatus])

  const fetchMore = () => {
    const cursor = data?.GetPersonalisationFeed?.cursorInfo.nextCursor
    if (!cursor || !aliasID) return
    feed
      .fetchMore({
        variables: { ...page, cursor, aliasID },
        updateQuery: (previous, { fetchMoreResult }) => append(previous, fetchMoreResult),
      })
      .then(next => askForLikes(next.data?.GetPersonalisationFeed?.edges ?? []), reportFailure)
  }

  return {
    stories,
    loading: feed.loading,
    /** There is nothing to show. */
    hasFailed: !data && Boolean(feed.error),
    fetchMore,
    reload() {
      feed.refetch().catch(() => {})
    },
  }
}

function append(
  previous: GetPersonalisationFeed,
  next: GetPersonalisationFeed | undefined,
): GetPersonalisationFeed {
  const page = next?.GetPersonalisationFeed
  if (!page) return previous
  const edges = [...(previous.GetPersonalisationFeed?.edges ?? []), ...page.edges]
  return { GetPersonalisationFeed: { ...page, edges } }
}
