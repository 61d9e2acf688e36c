/*
 * Shows a short list of popular stories above a paged feed of the newest ones. The rows are held
 * back until `isLoaded` is set, and stay from then on, also during a refetch.
 */
import { useState } from 'react'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindTrendingUGCFeedQuery } from '../../operations/FindTrendingUGCFeedQuery'
import FindUGCFeedQuery from '../../operations/FindUGCFeedQuery'
import { composeUserContentSections } from './composeUserContentSections'
import { cardSkeletons } from './feedItems'
import { toContents, useCardFeed } from './useCardFeed'

const firstPage = { cursor: '1', cursorType: 'PAGE' } as const
const context = { persistedQuery: true, cacheTtl: 60 }

/** The rows of the stories that readers write. */
export function useComposeUserContentSectionData() {
  const popular = useFindTrendingUGCFeedQuery({
    variables: { ...firstPage, size: 3 },
    context,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const newest = useCardFeed(FindUGCFeedQuery, {
    variables: { ...firstPage, size: 5 },
    context,
    getPage: data => toContents(data.FindUGCFeed),
  })
  const loading = popular.loading || newest.loading
  const [isLoaded, setIsLoaded] = useState(false)
  const haveBothLoaded = popular.data !== undefined && newest.hasResponse
  // With `cache-and-network`, `popular` can have cached data while its request still runs, so
  // waiting for `loading` alone would delay rows that are ready. The second condition is for
  // failures: a query that ends without data must not keep the skeleton forever.
  if (!isLoaded && (haveBothLoaded || !loading)) setIsLoaded(true)

  const sections = isLoaded
    ? composeUserContentSections({
        popular: toContents(popular.data?.FindTrendingUGCFeed)?.edges ?? [],
        newest: { ...newest, edges: newest.entries, loading },
      })
    : []

  return {
    sectionData: loading && sections.length === 0 ? cardSkeletons : sections,
    hasFailed: Boolean(popular.error || newest.error),
    loading,
    refetch() {
      if (!loading) refetchSources(popular, newest)
    },
    fetchMore: newest.fetchMore,
  }
}
