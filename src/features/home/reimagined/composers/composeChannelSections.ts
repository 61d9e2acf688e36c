import type { ContentFeedItem, StoryMini, Topic, VideoStory } from '@/core/data/types'
import type { SectionItem } from '@/shell/SectionItem'
import {
  type FeedCardItem,
  type FeedSectionItem,
  type FeedState,
  feedCards,
  feedEnd,
  type LoadMoreItem,
} from './feedItems'
import { SectionList } from './SectionList'

export interface ChannelSources {
  topics: Topic[]
  mostCommentedStories: StoryMini[]
  video: VideoStory | null
  pollingStory: StoryMini | null
  trendingStories: StoryMini[]
  feed: FeedState & { edges: ContentFeedItem[] }
}

export type ChannelSectionItem =
  | FeedSectionItem
  | SectionItem<'heading', string>
  | SectionItem<'invariant', 'no-content'>
  | FeedCardItem
  | LoadMoreItem

/** The rows of a channel's page: its sections, and then all of its content. */
export function composeChannelSections({
  topics: [firstTopic, ...otherTopics],
  mostCommentedStories,
  video,
  pollingStory,
  trendingStories,
  feed,
}: ChannelSources): ChannelSectionItem[] {
  const list = new SectionList<ChannelSectionItem>()
  if (firstTopic) list.add({ type: 'topic', value: firstTopic })
  if (otherTopics.length > 0) list.add({ type: 'channel-topics', value: otherTopics })
  if (mostCommentedStories.length > 0) {
    list.add({ type: 'most-comment-stories', value: mostCommentedStories })
  }
  if (video) list.add({ type: 'video-recommendation', value: video })
  if (pollingStory) list.add({ type: 'story-polling', value: pollingStory })
  if (trendingStories.length > 0) list.add({ type: 'trending-ugc', value: trendingStories })

  const heading = { type: 'heading' as const, value: 'Lihat rekomendasi konten lainnya' }
  if (feed.edges.length === 0) {
    list.add(
      heading,
      feed.loading
        ? { type: 'loadmore', value: 'loading' }
        : { type: 'invariant', value: 'no-content' },
    )
    return list.items
  }
  list.add(heading, ...feedCards(feed.edges))
  list.add(...feedEnd(feed))
  return list.items
}
