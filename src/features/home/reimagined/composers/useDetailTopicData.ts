/*
 * Looks up a topic by its slug and then loads what depends on it: its feed, other promoted topics,
 * and a video if the topic enables them. The dependent queries are skipped until the topic is
 * known, so the page loads in two steps. The same conditions decide which queries a refetch
 * includes.
 */
import { useState } from 'react'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindAllVideoStoriesQuery } from '@/features/media/operations/FindAllVideoStoriesQuery'
import FindContentFeedQuery from '../../operations/FindContentFeedQuery'
import { useFindPromotedTopicsQuery } from '../../operations/FindPromotedTopicsQuery'
import { composeTopicSections, getTopicType } from './composeTopicSections'
import { useCardFeed } from './useCardFeed'

/** The rows of one topic's page. */
export function useDetailTopicData({ slug }: { slug: string }) {
  // Kept in state so that the variables of the promoted topics stay equal between renders. A new
  // timestamp each time would send the query again and again.
  const [yesterday] = useState(() => new Date(Date.now() - 24 * 60 * 60 * 1000).toISOString())

  const lookup = useFindTopicBySlugQuery({
    variables: { slug },
    // The topic is refetched on each visit, because it contains the stories that the newsroom has selected for it.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const topic = lookup.data?.FindTopicBySlug
  const topicType = getTopicType(topic)
  // Empty only while there is no topic. Both queries that use it are skipped then, so an empty
  // filter isn't sent.
  const topicIDs = topic ? [topic.id] : []

  const feed = useCardFeed(FindContentFeedQuery, {
    variables: {
      cursorType: 'BEFORE',
      size: 5,
      sortType: 'PUBLISHED_AT_DESC',
      filters: { topicIDs, storyTypes: ['STORY', 'QUICK_STORY', 'VIDEO_STORY'] },
    },
    getPage: data => data.FindContentFeed,
    skip: !topic,
  })
  const hasPromotedTopics = Boolean(topic) && topicType !== 'PREMIUM'
  const promotedTopics = useFindPromotedTopicsQuery({
    variables: {
      page: 1,
      size: 10,
      filter: { excludedTopicIDs: topicIDs, lastContentPublishedAfter: yesterday },
    },
    notifyOnNetworkStatusChange: true,
    skip: !hasPromotedTopics,
  })
  const hasVideos = Boolean(topic?.premiumAttributes?.enableVideoStories)
  const videos = useFindAllVideoStoriesQuery({
    variables: { cursor: null, size: 1, cursorType: 'BEFORE', filter: { topicSlug: slug } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !hasVideos,
  })
  const loading = lookup.loading || feed.loading || promotedTopics.loading || videos.loading

  function refetch() {
    if (loading) return
    // Skipped queries are left out, because Apollo's `refetch` sends a query even if `skip` is
    // set.
    refetchSources(lookup, topic && feed, hasPromotedTopics && promotedTopics, hasVideos && videos)
  }

  // `error` is about the topic itself, `hasFailed` about its feed. Failures of the videos or
  // promoted topics aren't reported; their rows just get an empty list.
  return {
    loading,
    error: lookup.error,
    hasFailed: Boolean(feed.error),
    topicType,
    topic,
    data: composeTopicSections({
      lookup: lookup.data,
      isLookupLoading: lookup.loading,
      videos: videos.data?.FindAllVideoStories?.edges ?? [],
      feed: { ...feed, edges: feed.entries },
      promotedTopics: promotedTopics.data?.FindPromotedTopics ?? [],
    }),
    refetch,
    fetchMore: feed.fetchMore,
  }
}
