import { use, useEffect, useRef } from 'react'
import type { FindContentFeed, Topic } from '@/core/data/types'
import { useFindContentFeedQuery } from '../../operations/FindContentFeedQuery'
import { FeedContext } from '../list/FeedContext'
import { feedCardRow } from './feedItems'
import { writeCards } from './useCardFeed'

type Entries = NonNullable<FindContentFeed['FindContentFeed']>['edges']

/** Outside the rows, because a recycled one would fetch its contents again when it scrolls back into view. */
const loadedContents = new WeakMap<Topic, { entries: Entries; readAt: number }>()

/**
 * A topic's newest contents. They bypass the cache: writing them all and reading them back would drop frames in the
 * feed that shows them. A refresh of that feed refetches them.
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
    // A query that was skipped before starts by itself.
    if (before.refreshedAt !== refreshedAt && !before.isFresh) refetch().catch(() => {})
  })

  return { contents: data?.FindContentFeed?.edges ?? stored?.entries, loading, error }
}
