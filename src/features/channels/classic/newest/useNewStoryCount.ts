import { useState } from 'react'
import { plainHook } from '@/core/data/queryHooks'
import GetGlobalFeedCountQuery from '@/navigation/operations/GetGlobalFeedCountQuery'

const POLL_INTERVAL = 10000

const useGlobalFeedCount = plainHook(GetGlobalFeedCountQuery)

/** How many stories have appeared since a moment. A failure, or a count of none, takes none back. */
export function useNewStoryCount(since: string, isWatching: boolean) {
  const [last, setLast] = useState({ since, count: 0 })
  const { data } = useGlobalFeedCount({
    variables: { cursor: since, cursorType: 'AFTER', size: 1 },
    fetchPolicy: 'network-only',
    pollInterval: isWatching ? POLL_INTERVAL : 0,
    notifyOnNetworkStatusChange: true,
  })
  const count = data?.GetGlobalFeed?.cursorInfo.count ?? 0
  const known = last.since === since ? last.count : 0
  if (count > 0 && count !== known) setLast({ since, count })
  return known
}
