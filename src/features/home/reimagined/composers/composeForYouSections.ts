import type { Content, StoryMini, Topic } from '@/core/data/types'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import {
  type FeedCardItem,
  type FeedState,
  feedCardRow,
  feedEnd,
  type LoadMoreItem,
} from './feedItems'
import { SectionList } from './SectionList'

export interface ForYouSources {
  topics: Topic[]
  mostCommentedStories: StoryMini[]
  pollingStory: StoryMini | null
  trendingStories: StoryMini[]
  feed: FeedState & {
    edges: Content[]
    /** The first page couldn't be loaded. */
    hasFailed: boolean
  }
}

export type ForYouSectionItem =
  | SectionItem<'topic', Topic>
  | SectionItem<'topic', typeof PLACEHOLDER>
  | SectionItem<'most-comment-stories', StoryMini[]>
  | SectionItem<'story-polling', StoryMini>
  | SectionItem<'trending-ugc', StoryMini[]>
  | FeedCardItem
  | SectionItem<'invariant', 'no-content'>
  | LoadMoreItem

export const forYouSkeleton: ForYouSectionItem[] = Array.from(
  { length: 10 },
  (_, cardPosition) => ({ type: 'topic', value: PLACEHOLDER, position: { cardPosition } }),
)

/** The rows of the "For You" page: recommended sections, and then the reader's personalised feed. */
export function composeForYouSections({
  topics,
  mostCommentedStories,
  pollingStory,
  trendingStories,
  feed,
}: ForYouSources): ForYouSectionItem[] {
  const list = new SectionList<ForYouSectionItem>()
  const addTopics = (some: Topic[]) => {
    for (const value of some) list.add({ type: 'topic', value })
  }

  addTopics(topics.slice(0, 1))
  if (mostCommentedStories.length > 0) {
    list.add({ type: 'most-comment-stories', value: mostCommentedStories })
  }
  addTopics(topics.slice(1, 3))
  if (pollingStory) list.add({ type: 'story-polling', value: pollingStory })
  if (trendingStories.length > 0) list.add({ type: 'trending-ugc', value: trendingStories })
  addTopics(topics.slice(3, 4))
  for (const { object } of feed.edges) list.add(...feedCardRow(object))

  if (list.items.length === 0) return []
  if (feed.hasFailed) list.add({ type: 'invariant', value: 'no-content' })
  else list.add(...feedEnd(feed))
  return list.items
}
