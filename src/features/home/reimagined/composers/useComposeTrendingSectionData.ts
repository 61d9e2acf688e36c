/*
 * Combines the list of channels with a paged feed of trending stories. The slug decides which of
 * two queries the feed sends, and `getPage` brings both responses into one shape. Both sources
 * share one `loading` flag, which replaces the feed's own flag in the composed rows.
 */
import { refetchSources } from '@/core/data/refetchSources'
import type {
  FindTrendingStories,
  FindTrendingStoriesByChannelSlug,
  FindTrendingStoriesVariables,
} from '@/core/data/types'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import FindTrendingStoriesQuery from '../../operations/FindTrendingStoriesQuery'
import { composeTrendingSections } from './composeTrendingSections'
import { toContents, useCardFeed } from './useCardFeed'

/**
 * A response has just one of the two fields, depending on the query that was sent, so both are
 * optional.
 */
type Data = Partial<FindTrendingStories & FindTrendingStoriesByChannelSlug>
type Variables = FindTrendingStoriesVariables & { channelSlug?: string }

/** The rows of the most read stories, on the whole platform or in one channel. */
export function useComposeTrendingSectionData({ channelSlug }: { channelSlug?: string }) {
  const channels = useFindAllChannelsQuery({ notifyOnNetworkStatusChange: true })
  const { query, queryByChannelSlug } = FindTrendingStoriesQuery
  const feed = useCardFeed<Data, Variables, NonNullable<ReturnType<typeof toContents>>>(
    { query: channelSlug ? queryByChannelSlug : query },
    {
      variables: { cursor: '1', cursorType: 'PAGE', size: 5, ...(channelSlug && { channelSlug }) },
      getPage: data =>
        toContents(data.FindTrendingStoriesByChannelSlug ?? data.FindTrendingStories),
    },
  )
  const loading = channels.loading || feed.loading

  return {
    sectionData: composeTrendingSections({
      channels: channels.data?.FindAllChannels,
      feed: { ...feed, edges: feed.entries, loading },
    }),
    hasFailed: Boolean(feed.error),
    loading,
    refetch() {
      // The channels are requested again only if they are still missing, for example after a
      // failure.
      if (!loading) refetchSources(feed, !channels.data && channels)
    },
    fetchMore: feed.fetchMore,
  }
}
