import { useState } from 'react'
import { useNextPage } from '@/core/data/paging/useNextPage'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindTrendingUGCFeedQuery } from '../../operations/FindTrendingUGCFeedQuery'
import { useFindUGCFeedQuery } from '../../operations/FindUGCFeedQuery'
import { composeUserContentSections } from './composeUserContentSections'
import { cardSkeletons } from './feedItems'

const firstPage = { cursor: '1', cursorType: 'PAGE' } as const
const options = {
  context: { persistedQuery: true, cacheTtl: 60 },
  notifyOnNetworkStatusChange: true,
}

/** The rows of what readers write themselves. */
export function useComposeUserContentSectionData() {
  const askNextPage = useNextPage()
  const popular = useFindTrendingUGCFeedQuery({ variables: { ...firstPage, size: 3 }, ...options })
  const newest = useFindUGCFeedQuery({ variables: { ...firstPage, size: 5 }, ...options })
  const stories = newest.data?.FindUGCFeed
  const loading = popular.loading || newest.loading
  const [isLoaded, setIsLoaded] = useState(false)
  if (!isLoaded && !loading) setIsLoaded(true)

  const sections = isLoaded
    ? composeUserContentSections({
        popular: popular.data?.FindTrendingUGCFeed,
        newest: stories,
        loading,
      })
    : []

  function refetch() {
    if (!loading) refetchSources(popular, newest)
  }

  function fetchMore() {
    if (loading || !stories?.edges.length || !stories.cursorInfo?.hasMore) return
    askNextPage(newest, { cursor: stories.cursorInfo.nextCursor })
  }

  return {
    sectionData: loading && sections.length === 0 ? cardSkeletons : sections,
    hasFailed: Boolean(popular.error || newest.error),
    loading,
    refetch,
    fetchMore,
  }
}
