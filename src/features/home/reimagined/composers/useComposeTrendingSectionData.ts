import { useNextPage } from '@/core/data/paging/useNextPage'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import {
  useFindTrendingStoriesByChannelSlugQuery,
  useFindTrendingStoriesQuery,
} from '../../operations/FindTrendingStoriesQuery'
import { composeTrendingSections } from './composeTrendingSections'

const firstPage = { cursor: '1', cursorType: 'PAGE', size: 5 } as const
const options = { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true } as const

/** The rows of what is read most, on the whole platform or in one channel. */
export function useComposeTrendingSectionData({ channelSlug }: { channelSlug?: string }) {
  const askNextPage = useNextPage()
  const channels = useFindAllChannelsQuery({ notifyOnNetworkStatusChange: true })
  const all = useFindTrendingStoriesQuery({
    variables: firstPage,
    skip: Boolean(channelSlug),
    ...options,
  })
  const ofChannel = useFindTrendingStoriesByChannelSlugQuery({
    variables: { channelSlug: channelSlug ?? '', ...firstPage },
    skip: !channelSlug,
    ...options,
  })
  const stories = channelSlug
    ? ofChannel.data?.FindTrendingStoriesByChannelSlug
    : all.data?.FindTrendingStories
  const trending = channelSlug ? ofChannel : all
  const loading = channels.loading || trending.loading

  function refetch() {
    if (!loading) refetchSources(trending)
  }

  function fetchMore() {
    if (loading || !stories?.edges.length || !stories.cursorInfo?.hasMore) return
    askNextPage(trending, { cursor: stories.cursorInfo.nextCursor })
  }

  return {
    sectionData: composeTrendingSections({
      channels: channels.data?.FindAllChannels,
      stories,
      loading,
      hasFailed: Boolean(trending.error),
    }),
    loading,
    refetch,
    fetchMore,
  }
}
