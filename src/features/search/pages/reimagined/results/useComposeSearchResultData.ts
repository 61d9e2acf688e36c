import { refetchSources } from '@/core/data/refetchSources'
import { useSearchAllCollectionsV2 } from '@/features/search/operations/SearchAllCollectionsV2Query'
import { useSearchAllContents } from '@/features/search/operations/SearchAllContents'
import { useSearchAllPublishersV2 } from '@/features/search/operations/SearchAllPublishersV2Query'
import { useSearchAllTopicsV2Query } from '@/features/search/operations/SearchAllTopicsV2Query'
import { useSearchAllUsersV2Query } from '@/features/search/operations/SearchAllUsersV2Query'
import { composeSearchResultData } from './composeSearchResultData'
import { foundBy } from './foundBy'

const options = { fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true } as const
const firstPage = { cursor: '1', cursorType: 'PAGE' } as const
const newestFirst = { ...firstPage, sortType: 'PUBLISHED_AT_DESC' } as const

/** Searches everything for the keyword at the same time. */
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

  const searches = [stories, topics, videos, collections, publishers, users]
  const failed = searches.filter(({ error, data }) => error && !data)

  return {
    data: composeSearchResultData({
      stories: {
        ...foundBy(stories, 'SearchAllContents', { size: 5 }),
        hasFailed: Boolean(stories.error),
      },
      topics: topics.data?.SearchAllTopicsV2?.edges ?? [],
      videos: foundBy(videos, 'SearchAllContents'),
      collections: foundBy(collections, 'SearchAllCollectionsV2'),
      publishers: foundBy(publishers, 'SearchAllPublishersV2'),
      users: foundBy(users, 'SearchAllUsersV2'),
    }),
    loading: stories.loading,
    isSettled: !searches.some(({ loading }) => loading),
    hasFailed: failed.length > 0,
    haveStoriesFailed: failed.includes(stories),
    retry: () => refetchSources(...failed),
  }
}
