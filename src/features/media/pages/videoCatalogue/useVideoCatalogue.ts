import { useState } from 'react'
import { appendPage } from '@/core/data/paging/appendPage'
import type { FindAllVideoStories } from '@/core/data/types'
import { useFindAllVideoStoriesQuery } from '../../operations/FindAllVideoStoriesQuery'
import { useFindAllVideoStoryTopicsQuery } from '../../operations/FindAllVideoStoryTopicsQuery'
import { withoutRepeats } from '../../video/videoLists'

interface Request {
  topicSlug?: string
  cursor: string | null
  /** What stays on screen through a refresh, also through one that fails. */
  kept?: FindAllVideoStories['FindAllVideoStories']
}

const options = {
  context: { persistedQuery: true, cacheTtl: 60, deduplicate: true },
  notifyOnNetworkStatusChange: true,
}

/** The pages are joined in the cache, where the video page finds them under the same variables. */
export function useVideoCatalogue(channelSlug?: string) {
  const [{ topicSlug, cursor, kept }, setRequest] = useState<Request>({ cursor: null })
  const getFilter = (includePinned: boolean) => ({
    ...(topicSlug && { topicSlug }),
    ...(channelSlug ? { channelSlug } : { includePinned }),
  })
  const variables = { cursor, size: 10, cursorType: 'BEFORE', filter: getFilter(true) } as const
  const videos = useFindAllVideoStoriesQuery({ ...options, variables })
  const topics = useFindAllVideoStoryTopicsQuery({
    ...options,
    variables: { filter: channelSlug ? { channelSlug } : {} },
  })
  const answer = videos.data?.FindAllVideoStories
  const list = answer ?? kept
  const nextCursor = list?.cursorInfo.hasMore ? list.cursorInfo.nextCursor : null

  const start = (request: Omit<Request, 'cursor'>) => {
    // What fails again leaves the row with its first chip.
    if (topics.error) topics.refetch().catch(() => {})
    setRequest({ ...request, cursor: new Date().toISOString() })
  }

  return {
    variables,
    stories: withoutRepeats(list?.edges ?? []),
    isComplete: Boolean(list) && !nextCursor,
    loading: videos.loading,
    error: videos.error,
    topics: topics.data?.FindAllVideoStoryTopics?.edges ?? [],
    areTopicsLoading: topics.loading,
    topicSlug,
    selectTopic: (slug?: string) => start({ topicSlug: slug }),
    refresh: () => start({ topicSlug, kept: list }),
    /** Absent while there is no further page to ask for. */
    fetchMore:
      answer && nextCursor
        ? () =>
            videos
              .fetchMore({
                variables: {
                  cursor: nextCursor,
                  cursorType: answer.cursorInfo.cursorType ?? 'BEFORE',
                  filter: getFilter(false),
                },
                updateQuery: appendPage('FindAllVideoStories'),
              })
              // The list asks again at its end.
              .catch(() => {})
        : undefined,
  }
}
