import type { AudioStory, QuickStory, StoryMini, Topic, VideoStory } from '@/core/data/types'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'

/** The records that the entries of a feed contain. */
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

export interface FeedState {
  loading: boolean
  hasMore: boolean
  hasNextPageFailed: boolean
}

/** The rows for the entries of a feed. `objectPosition` also counts the entries that have no card. */
export const feedCards = (entries: readonly { object: FeedObject | null }[]) =>
  entries.flatMap(({ object }, index) =>
    feedCardRow(object).map(row => ({ ...row, objectPosition: index + 1 })),
  )

/**
 * The row after a feed's last entry. An endless feed fetches the next page while the reader scrolls, so it only has a
 * button after a page has failed.
 */
export function feedEnd(feed: FeedState, isEndless = true) {
  const { loading, hasMore, hasNextPageFailed } = feed
  const end = (value: LoadMoreItem['value']) => [{ type: 'loadmore' as const, value }]
  if (loading) return end('loading')
  if (!hasMore) return end('finished')
  return hasNextPageFailed || !isEndless ? end('more') : []
}

/** Skeletons in place of a page's first rows. */
export const cardSkeletons: CardSkeleton[] = Array.from({ length: 10 }, (_, index) => ({
  type: 'story',
  value: PLACEHOLDER,
  position: { cardPosition: index + 1 },
}))

export type FeedCard =
  | { type: 'story'; value: StoryMini }
  | { type: 'quick-story'; value: QuickStory }
  | { type: 'video'; value: VideoStory }

/** The row for an entry of a feed. Empty for a type that has no card in these feeds. */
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
