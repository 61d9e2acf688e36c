import { useState } from 'react'
import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRenewedVisit } from '@/core/data/paging/useRenewedVisit'
import { refetchSources } from '@/core/data/refetchSources'
import { useFindAllVideoStoriesQuery } from '../../operations/FindAllVideoStoriesQuery'
import { useFindAllVideoStoryTopicsQuery } from '../../operations/FindAllVideoStoryTopicsQuery'
import { withoutRepeats } from '../../video/videoLists'

const options = {
  context: { persistedQuery: true, cacheTtl: 60, deduplicate: true },
  notifyOnNetworkStatusChange: true,
}

/** The pages are joined in the cache, where the video page finds them under the same variables. */
export function useVideoCatalogue(channelSlug?: string) {
  const [topicSlug, selectTopic] = useState<string>()
  const getFilter = (includePinned: boolean) => ({
    ...(topicSlug && { topicSlug }),
    ...(channelSlug ? { channelSlug } : { includePinned }),
  })
  const variables = {
    cursor: null,
    size: 10,
    cursorType: 'BEFORE',
    filter: getFilter(true),
  } as const
  const list = usePagedList(
    useFindAllVideoStoriesQuery({ ...options, variables }),
    'FindAllVideoStories',
    {
      getNextVariables: ({ cursorType }) => ({
        cursorType: cursorType ?? 'BEFORE',
        filter: getFilter(false),
      }),
    },
  )
  useRenewedVisit(list, topicSlug ?? '')
  const topics = useFindAllVideoStoryTopicsQuery({
    ...options,
    variables: { filter: channelSlug ? { channelSlug } : {} },
  })
  // What fails again leaves the row with its first chip.
  const failedTopics = topics.error && topics

  return {
    ...list,
    variables,
    stories: withoutRepeats(list.edges),
    topics: topics.data?.FindAllVideoStoryTopics?.edges ?? [],
    areTopicsLoading: topics.loading,
    topicSlug,
    selectTopic(slug?: string) {
      refetchSources(failedTopics)
      selectTopic(slug)
    },
    refresh: () => refetchSources(failedTopics, list),
  }
}
