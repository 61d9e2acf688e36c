import { useState } from 'react'
import { newestCursor } from '@/core/data/paging/newestCursor'
import { usePagedFeed } from '@/core/data/paging/usePagedFeed'
import { failedRefreshes } from '@/core/data/pullToRefresh'
import GetGlobalFeedQuery from '../../operations/GetGlobalFeedQuery'

/** All stories, newest first. */
export function useNewestStories() {
  const [cursor] = useState(newestCursor)
  const [failureCount, setFailureCount] = useState(0)
  const feed = usePagedFeed(GetGlobalFeedQuery, {
    variables: { cursor, cursorType: 'BEFORE', size: 15 },
    laterVariables: { size: 10 },
    getPage: data => data.GetGlobalFeed,
    onError() {
      failedRefreshes.emit()
      setFailureCount(count => count + 1)
    },
  })
  return { ...feed, failureCount }
}
