import { useState } from 'react'
import { plainHook } from '@/core/data/queryHooks'
import type { StoryMini } from '@/core/data/types'
import GetGlobalFeedCountQuery from '@/navigation/operations/GetGlobalFeedCountQuery'

const POLL_INTERVAL = 10000

const useGlobalFeedCount = plainHook(GetGlobalFeedCountQuery)

/**
 * Counts the stories that were published after the newest one in the list. After a failure, or a response of 0, the
 * last count stays.
 */
export function useNewStoryCount(newest: StoryMini | undefined, isWatching: boolean) {
  const publishedAt = Date.parse(newest?.publishedAt ?? '')
  const since = publishedAt ? new Date(publishedAt + 1).toISOString() : ''

  const [lastCount, setLastCount] = useState({ since, count: 0 })
  const { data } = useGlobalFeedCount({
    variables: { cursor: since, cursorType: 'AFTER', size: 1 },
    fetchPolicy: 'network-only',
    pollInterval: isWatching ? POLL_INTERVAL : 0,
    notifyOnNetworkStatusChange: true,
    skip: !since,
  })
  const count = data?.GetGlobalFeed?.cursorInfo.count ?? 0
  const currentCount = lastCount.since === since ? lastCount.count : 0
  if (count > 0 && count !== currentCount) setLastCount({ since, count })
  return currentCount
}
