import { subDays } from 'date-fns'
import { useState } from 'react'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindChannelBySlugQuery } from '@/features/channels/operations/FindChannelBySlugQuery'
import { useFindAllVideoStoriesQuery } from '@/features/media/operations/FindAllVideoStoriesQuery'
import FindContentFeedQuery from '../../operations/FindContentFeedQuery'
import { useFindMostCommentedStoryFeedQuery } from '../../operations/FindMostCommentedStoryFeedQuery'
import { useFindPollingSectionWidgetByChannelIDQuery } from '../../operations/FindPollingSectionWidgetByChannelIDQuery'
import { useFindPromotedTopicsQuery } from '../../operations/FindPromotedTopicsQuery'
import { useFindTrendingUGCFeedQuery } from '../../operations/FindTrendingUGCFeedQuery'
import { composeChannelSections } from './composeChannelSections'
import { cardSkeletons } from './feedItems'
import { latestData } from './latestData'
import { useCardFeed } from './useCardFeed'

const notifyOnNetworkStatusChange = true
const refetchedOnVisit = { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange } as const
const firstPage = { cursor: '1', cursorType: 'PAGE' } as const
const cachedContext = { deduplicate: true, persistedQuery: true, cacheTtl: 60 }

/** The rows of one channel's page. */
export function useComposeDetailChannelSectionData({ slug }: { slug: string }) {
  const [refreshedAt, setRefreshedAt] = useState(() => new Date())
  const [isLoaded, setIsLoaded] = useState(false)

  const lookup = useFindChannelBySlugQuery({ variables: { slug }, notifyOnNetworkStatusChange })
  const channelID = lookup.data?.FindChannelBySlug?.id ?? ''
  const channelQueryOptions = { ...refetchedOnVisit, skip: !channelID }

  const topics = useFindPromotedTopicsQuery({
    variables: {
      size: 4,
      page: 1,
      filter: {
        placement: { placementType: 'CHANNEL', channelID },
        lastContentPublishedAfter: subDays(refreshedAt, 3).toISOString(),
      },
    },
    ...channelQueryOptions,
  })
  const mostCommented = useFindMostCommentedStoryFeedQuery({
    variables: { size: 3, ...firstPage, filters: { channelID } },
    context: cachedContext,
    ...channelQueryOptions,
  })
  const videos = useFindAllVideoStoriesQuery({
    variables: { size: 1, ...firstPage, filter: { channelSlug: slug } },
    context: cachedContext,
    ...refetchedOnVisit,
  })
  const polling = useFindPollingSectionWidgetByChannelIDQuery({
    variables: { id: channelID },
    ...channelQueryOptions,
    fetchPolicy: 'network-only',
  })
  const trending = useFindTrendingUGCFeedQuery({
    variables: { ...firstPage, size: 5, filters: { channelID } },
    ...channelQueryOptions,
  })
  const feed = useCardFeed(FindContentFeedQuery, {
    variables: {
      size: 5,
      ...firstPage,
      filters: { channelID, storyTypes: ['STORY', 'QUICK_STORY', 'VIDEO_STORY'] },
    },
    getPage: data => data.FindContentFeed,
    skip: !channelID,
  })

  const areSectionsLoading = [lookup, topics, mostCommented, videos, polling, trending].some(
    source => source.loading,
  )
  const loading = areSectionsLoading || feed.loading
  if (!isLoaded && !areSectionsLoading) setIsLoaded(true)

  const { entries: edges } = feed

  function refetch() {
    if (loading) return
    refetchSources(lookup, videos)
    if (channelID) refetchSources(mostCommented, polling, trending, feed)
    // The new time changes the variables of the promoted topics, which refetches them.
    setRefreshedAt(new Date())
  }

  function fetchMore() {
    if (!loading && isLoaded && edges.length > 0) feed.fetchMore()
  }

  function compose() {
    if (!channelID) return lookup.loading ? cardSkeletons : []
    if (!isLoaded) return cardSkeletons
    return composeChannelSections({
      topics: latestData(topics)?.FindPromotedTopics ?? [],
      mostCommentedStories: mostCommented.data?.FindMostCommentedStoryFeed?.edges ?? [],
      video: videos.data?.FindAllVideoStories?.edges[0] ?? null,
      pollingStory: polling.data?.FindPollingSectionWidgetByChannelID?.stories?.[0] ?? null,
      trendingStories: trending.data?.FindTrendingUGCFeed?.edges ?? [],
      feed: { ...feed, edges },
    })
  }

  return {
    sectionData: compose(),
    /** The error of the query for the channel itself. */
    error: lookup.error,
    hasFailed: Boolean(feed.error),
    loading,
    refetch,
    fetchMore,
  }
}
