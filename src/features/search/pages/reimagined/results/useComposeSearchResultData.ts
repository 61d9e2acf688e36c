import { refetchSources } from '@/core/data/refetchSources'
import { useSearchAllCollectionsV2 } from '@/features/search/operations/SearchAllCollectionsV2Query'
import { useSearchAllContents } from '@/features/search/operations/SearchAllContents'
import { useSearchAllPublishersV2 } from '@/features/search/operations/SearchAllPublishersV2Query'
import { useSearchAllTopicsV2Query } from '@/features/search/operations/SearchAllTopicsV2Query'
import { useSearchAllUsersV2Query } from '@/features/search/operations/SearchAllUsersV2Query'
import { composeSearchResultData } from './composeSearchResultData'
import { useSearchResults } from './useSearchResults'

const options = { fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true } as const
const firstPage = { cursor: '1', cursorType: 'PAGE' } as const
const newestFirst = { ...firstPage, sortType: 'PUBLISHED_AT_DESC' } as const

/** Searches for stories, topics, videos, collections, publishers and users at the same time. */
export function useComposeSearchResultData(query: string) {
  const stories = useSearchAllContents({
    variables: { query, ...newestFirst, size: 3, filter: { type: 'STORY' } },
    ...options,
  })
  const topics = useSearchAllTopicsV2Query({
    variables: { query, ...firstPage, size: 10 },
    ...options,
  })
  const videos = useSearchAllContents({
    variables: { query, ...newestFirst, size: 4, filter: { type: 'VIDEO_STORY' } },
    ...options,
  })
  const collections = useSearchAllCollectionsV2({
    variables: { query, ...firstPage, size: 4, filter: { category: 'LORVANTAPLUS' } },
    ...options,
  })
  const publishers = useSearchAllPublishersV2({
    variables: { query, ...firstPage, size: 5 },
    ...options,
  })
  const users = useSearchAllUsersV2Query({
    variables: { query, ...firstPage, size: 5 },
    ...options,
  })

  const found = {
    stories: useSearchResults(stories, 'SearchAllContents', { size: 5 }),
    videos: useSearchResults(videos, 'SearchAllContents'),
    collections: useSearchResults(collections, 'SearchAllCollectionsV2'),
    publishers: useSearchResults(publishers, 'SearchAllPublishersV2'),
    users: useSearchResults(users, 'SearchAllUsersV2'),
  }
  const searches = [stories, topics, videos, collections, publishers, users]
  const failed = searches.filter(({ error, data }) => error && !data)

  return {
    data: composeSearchResultData({
      ...found,
      stories: { ...found.stories, hasFailed: Boolean(stories.error) },
      topics: topics.data?.SearchAllTopicsV2?.edges ?? [],
    }),
    loading: searches.some(({ loading }) => loading),
    hasFailed: failed.length > 0,
    haveStoriesFailed: failed.includes(stories),
    retry: () => refetchSources(...failed),
    refetch: () => refetchSources(...searches),
  }
}
