import type { AudioStory, QuickStory, StoryMini, Topic, VideoStory } from '@/core/data/types'
import type { PLACEHOLDER, SectionItem } from '@/shell/SectionItem'

/** What a feed's entries hold. */
export type FeedObject = StoryMini | QuickStory | VideoStory | AudioStory

/** Sections that several screens show. */
export type FeedSectionItem =
  | SectionItem<'topic', Topic>
  | SectionItem<'channel-topics', Topic[]>
  | SectionItem<'most-comment-stories', StoryMini[]>
  | SectionItem<'video-recommendation', VideoStory>
  | SectionItem<'story-polling', StoryMini>
  | SectionItem<'trending-ugc', StoryMini[]>

export type FeedCardItem =
  | SectionItem<'story', StoryMini>
  | SectionItem<'story', typeof PLACEHOLDER>
  | SectionItem<'quick-story', QuickStory>
  | SectionItem<'video', VideoStory>

export type LoadMoreItem = SectionItem<'loadmore', 'loading' | 'more' | 'finished'>

/** The row of a feed's entry. A kind that has no card in these feeds gives none. */
export function feedCardRow(object: FeedObject | null) {
  switch (object?.__typename) {
    case 'Story':
      return [{ type: 'story' as const, value: object }]
    case 'QuickStory':
      return [{ type: 'quick-story' as const, value: object }]
    case 'VideoStory':
      return [{ type: 'video' as const, value: object }]
    default:
      return []
  }
}
