import type { FindContentFeed, Topic } from '@/core/data/types'
import { useFindContentFeedQuery } from '../../operations/FindContentFeedQuery'
import { feedCardRow } from './feedItems'
import { writeOneByOne } from './useCardFeed'

type Entries = NonNullable<FindContentFeed['FindContentFeed']>['edges']

/** A recycled row forgets its topic's contents, which the way back up shows again. */
const known = new WeakMap<Topic, Entries>()

/**
 * A topic's newest contents, past the cache: writing them all there and reading them back would stall
 * the feed that shows them.
 */
export function useTopicContents(topic: Topic) {
  const contents = known.get(topic)
  const { data, loading, error } = useFindContentFeedQuery({
    variables: {
      size: 5,
      cursorType: 'PAGE',
      filters: { storyTypes: ['QUICK_STORY', 'STORY', 'VIDEO_STORY'], topicIDs: [topic.id] },
    },
    fetchPolicy: 'no-cache',
    skip: contents !== undefined,
    notifyOnNetworkStatusChange: true,
    onCompleted({ FindContentFeed: feed }) {
      if (!feed) return
      known.set(topic, feed.edges)
      writeOneByOne(feed.edges.flatMap(({ object }) => feedCardRow(object)))
    },
  })
  return { contents: contents ?? data?.FindContentFeed?.edges, loading, error }
}
