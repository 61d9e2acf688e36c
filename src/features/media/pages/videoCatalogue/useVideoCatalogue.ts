import { useState } from 'react'
import { refreshedCursor } from '@/core/data/paging/newestCursor'
import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRefetchCachedList } from '@/core/data/paging/useRefetchCachedList'
import { refetchSources } from '@/core/data/refetchSources'
import FindAllVideoStoriesQuery, {
  useFindAllVideoStoriesQuery,
} from '../../operations/FindAllVideoStoriesQuery'
import { useFindAllVideoStoryTopicsQuery } from '../../operations/FindAllVideoStoryTopicsQuery'
import { getUniqueStories } from '../../video/videoLists'

const options = {
  context: { persistedQuery: true, cacheTtl: 60, deduplicate: true },
  notifyOnNetworkStatusChange: true,
}

/** All pages of the catalogue are merged in the cache. `DetailVideoStoryPage` reads them with the same variables. */
export function useVideoCatalogue(channelSlug?: string) {
  const [topicSlug, selectTopic] = useState<string>()
  const listKey = topicSlug ?? ''
  /** The cursor of each list that has been refreshed, by `listKey`. */
  const [cursors, setCursors] = useState<Record<string, string>>({})
  const [isRefreshing, setRefreshing] = useState(false)
  const getFilter = (includePinned: boolean) => ({
    ...(topicSlug && { topicSlug }),
    ...(channelSlug ? { channelSlug } : { includePinned }),
  })
  const variables = {
    cursor: cursors[listKey] ?? null,
    size: 10,
    cursorType: 'BEFORE',
    filter: getFilter(true),
  } as const
  const query = useFindAllVideoStoriesQuery({ ...options, variables })
  const list = usePagedList(query, 'FindAllVideoStories', {
    getNextVariables: ({ cursorType }) => ({
      cursorType: cursorType ?? 'BEFORE',
      filter: getFilter(false),
    }),
  })
  useRefetchCachedList(list, listKey)
  const topics = useFindAllVideoStoryTopicsQuery({
    ...options,
    variables: { filter: channelSlug ? { channelSlug } : {} },
  })
  // Refetched by the next refresh or choice of a topic. Until then only the chip for all topics is shown.
  const failedTopics = topics.error && topics

  // The cache stores a list by its cursor. So a refresh first fetches the list with a new cursor, and then shows that
  // one. The old list stays visible during the request, and after a failure.
  async function refreshList() {
    const cursor = refreshedCursor()
    setRefreshing(true)
    await query.client
      .query({
        query: FindAllVideoStoriesQuery.query,
        variables: { ...variables, cursor },
        context: options.context,
        fetchPolicy: 'network-only',
      })
      .then(
        () => setCursors(before => ({ ...before, [listKey]: cursor })),
        () => {},
      )
    setRefreshing(false)
  }

  return {
    ...list,
    loading: list.loading || isRefreshing,
    variables,
    stories: getUniqueStories(list.edges),
    topics: topics.data?.FindAllVideoStoryTopics?.edges ?? [],
    areTopicsLoading: topics.loading,
    topicSlug,
    selectTopic(slug?: string) {
      refetchSources(failedTopics)
      selectTopic(slug)
    },
    refresh() {
      refetchSources(failedTopics)
      void refreshList()
    },
  }
}
