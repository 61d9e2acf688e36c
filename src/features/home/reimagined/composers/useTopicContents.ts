import { use, useEffect, useRef } from 'react'
import type { FindContentFeed, Topic } from '@/core/data/types'
import { useFindContentFeedQuery } from '../../operations/FindContentFeedQuery'
import { FeedContext } from '../list/FeedContext'
import { feedCardRow } from './feedItems'
import { writeCards } from './useCardFeed'

type Entries = NonNullable<FindContentFeed['FindContentFeed']>['edges']

/** Stored outside the components. Otherwise a recycled row would refetch a topic that scrolls back into view. */
const loadedContents = new WeakMap<Topic, { entries: Entries; readAt: number }>()

/**
 * A topic's newest contents, which are refetched when the reader refreshes the feed. The query bypasses the cache:
 * writing all contents and reading them back would drop frames while the feed scrolls.
 */
export function useTopicContents(topic: Topic) {
  const { refreshedAt = 0 } = use(FeedContext)
  const stored = loadedContents.get(topic)
  const isFresh = stored !== undefined && stored.readAt >= refreshedAt
  const { data, loading, error, refetch } = useFindContentFeedQuery({
    variables: {
      size: 5,
      cursorType: 'PAGE',
      filters: { storyTypes: ['QUICK_STORY', 'STORY', 'VIDEO_STORY'], topicIDs: [topic.id] },
    },
    fetchPolicy: 'no-cache',
    skip: isFresh,
    notifyOnNetworkStatusChange: true,
    onCompleted({ FindContentFeed: feed }) {
      if (!feed) return
      loadedContents.set(topic, { entries: feed.edges, readAt: Date.now() })
      writeCards(feed.edges.flatMap(({ object }) => feedCardRow(object)))
    },
  })

  const previous = useRef({ refreshedAt, isFresh })
  useEffect(() => {
    const before = previous.current
    previous.current = { refreshedAt, isFresh }
    // If the query was skipped until this refresh, it is now sent without a `refetch`.
    if (before.refreshedAt !== refreshedAt && !before.isFresh) refetch().catch(() => {})
  })

  return { contents: data?.FindContentFeed?.edges ?? stored?.entries, loading, error }
}
