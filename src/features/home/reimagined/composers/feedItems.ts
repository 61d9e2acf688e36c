import type { AudioStory, QuickStory, StoryMini, Topic, VideoStory } from '@/core/data/types'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'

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

type CardSkeleton = SectionItem<'story', typeof PLACEHOLDER>

export type FeedCardItem =
  | SectionItem<'story', StoryMini>
  | CardSkeleton
  | SectionItem<'quick-story', QuickStory>
  | SectionItem<'video', VideoStory>

export type LoadMoreItem = SectionItem<'loadmore', 'loading' | 'more' | 'finished'>

/** Stands in for a page's first rows. */
export const cardSkeletons: CardSkeleton[] = Array.from({ length: 10 }, (_, index) => ({
  type: 'story',
  value: PLACEHOLDER,
  position: { cardPosition: index + 1 },
}))

export type FeedCard =
  | { type: 'story'; value: StoryMini }
  | { type: 'quick-story'; value: QuickStory }
  | { type: 'video'; value: VideoStory }

/** The row of a feed's entry. A kind that has no card in these feeds gives none. */
export function feedCardRow(object: FeedObject | null): FeedCard[] {
  switch (object?.__typename) {
    case 'Story':
      return [{ type: 'story', value: object }]
    case 'QuickStory':
      return [{ type: 'quick-story', value: object }]
    case 'VideoStory':
      return [{ type: 'video', value: object }]
    default:
      return []
  }
}
