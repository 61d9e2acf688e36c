/*
 * Runs four section queries and one paged feed side by side and hands their results to
 * `composeForYouSections`. All but the polling query take the tracking identity as a variable. On
 * the first load, the rows wait for the four section queries but not for the feed, which has its
 * own loading state. The `isLoaded` latch then keeps the rows on screen during later refetches.
 */
import { useState } from 'react'
import { refetchSources } from '@/core/data/refetchSources'
import { settings } from '@/settings'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { useFindMostCommentedStoryFeedQuery } from '../../operations/FindMostCommentedStoryFeedQuery'
import FindPersonalisedContentFeedQuery from '../../operations/FindPersonalisedContentFeedQuery'
import { useFindPersonalisedTopicsQuery } from '../../operations/FindPersonalisedTopicsQuery'
import { useFindPollingSectionWidgetOnHomepageQuery } from '../../operations/FindPollingSectionWidgetOnHomepageQuery'
import { useFindTrendingUGCFeedQuery } from '../../operations/FindTrendingUGCFeedQuery'
import { composeForYouSections, forYouSkeleton } from './composeForYouSections'
import { useCardFeed } from './useCardFeed'

const notifyOnNetworkStatusChange = true
const firstPage = { cursor: '1', cursorType: 'PAGE' } as const

/** The rows of the "For You" page. The recommendations are for the phone's `userAliasID`, with or without a login. */
export function useComposeForYouSectionData() {
  const userAliasID = useTrackerConsumer().userIdentity?.userAliasId ?? ''
  const [isLoaded, setIsLoaded] = useState(false)

  const topics = useFindPersonalisedTopicsQuery({
    variables: { userAliasID, size: 4, ...firstPage },
    notifyOnNetworkStatusChange,
  })
  const mostCommented = useFindMostCommentedStoryFeedQuery({
    variables: { size: 3, ...firstPage, filters: { userAliasID } },
    notifyOnNetworkStatusChange,
  })
  const polling = useFindPollingSectionWidgetOnHomepageQuery({
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange,
  })
  const trending = useFindTrendingUGCFeedQuery({
    variables: { ...firstPage, size: 10, filters: { userAliasID } },
    notifyOnNetworkStatusChange,
  })
  const feed = useCardFeed(FindPersonalisedContentFeedQuery, {
    variables: {
      userAliasID,
      ...firstPage,
      size: 5,
      filters: { storyTypes: ['STORY', 'QUICK_STORY', 'VIDEO_STORY'] },
    },
    getPage: data => data.FindPersonalisedContentFeed,
  })

  const sources = [topics, mostCommented, polling, trending]
  const areSectionsLoading = sources.some(source => source.loading)
  const loading = areSectionsLoading || feed.loading
  // State is set during render, which React allows if a condition stops the loop; `!isLoaded` does
  // that here. The latch is never reset, so a refetch doesn't empty the page again.
  if (!isLoaded && !loading) setIsLoaded(true)

  const { entries: edges } = feed
  const sections =
    areSectionsLoading && !isLoaded
      ? []
      : composeForYouSections({
          topics: topics.data?.FindPersonalisedTopics?.edges ?? [],
          mostCommentedStories: mostCommented.data?.FindMostCommentedStoryFeed?.edges ?? [],
          pollingStory: polling.data?.FindPollingSectionWidgetOnHomepage?.stories?.[0] ?? null,
          trendingStories: trending.data?.FindTrendingUGCFeed?.edges ?? [],
          feed: { ...feed, edges },
        })

  function refetch() {
    // Ignored while a query is still running, including a page of the feed, so requests don't
    // overlap.
    if (!loading) refetchSources(topics, mostCommented, polling, trending, feed)
  }

  function fetchMore() {
    // The limit is checked before the request, so the list can end above it. With a limit of 12,
    // 10 entries still allow a page of 5, which gives up to 15.
    if (!loading && edges.length < settings.FOR_YOU_ENTRIES) feed.fetchMore()
  }

  // The skeleton needs both conditions: rows that exist stay during a refetch, and an empty result
  // after loading isn't hidden by it.
  return {
    sectionData: loading && sections.length === 0 ? forYouSkeleton : sections,
    hasFailed: [...sources, feed].some(source => source.error),
    loading,
    refetch,
    fetchMore,
  }
}
