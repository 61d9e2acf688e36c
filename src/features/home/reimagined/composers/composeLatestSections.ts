import type { ContentFeedItem } from '@/core/data/types'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { type FeedCardItem, feedCardRow, type LoadMoreItem } from './feedItems'

export interface LatestSources {
  /** Absent until an answer is there. */
  edges?: ContentFeedItem[]
  loading: boolean
  hasMore: boolean
  hasFailed: boolean
  hasNextPageFailed?: boolean
}

export type LatestSectionItem = FeedCardItem | LoadMoreItem

const skeleton: LatestSectionItem[] = Array.from({ length: 10 }, (_, index) => ({
  type: 'story',
  value: PLACEHOLDER,
  position: { cardPosition: 1, objectPosition: index + 1 },
}))

/** One section with an entry in each row. */
export function composeLatestSections({
  edges,
  loading,
  hasMore,
  hasFailed,
  hasNextPageFailed,
}: LatestSources): LatestSectionItem[] {
  if (!edges) return hasFailed ? [] : skeleton
  const cards = edges.flatMap(({ object }, index) =>
    feedCardRow(object).map(
      row => ({ ...row, position: { cardPosition: 1, objectPosition: index + 1 } }) as FeedCardItem,
    ),
  )
  if (cards.length === 0 || (hasMore && !loading && !hasNextPageFailed)) return cards
  const value = loading ? 'loading' : hasMore ? 'more' : 'finished'
  return [...cards, { type: 'loadmore', value, position: { cardPosition: 1 } }]
}
