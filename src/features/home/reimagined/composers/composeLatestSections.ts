import type { ContentFeedItem } from '@/core/data/types'
import { PLACEHOLDER } from '@/shell/SectionItem'
import {
  type FeedCardItem,
  type FeedState,
  feedCardRow,
  feedEnd,
  type LoadMoreItem,
} from './feedItems'

export interface LatestSources extends FeedState {
  /** Undefined until the first page has loaded. */
  edges?: ContentFeedItem[]
  hasFailed: boolean
}

export type LatestSectionItem = FeedCardItem | LoadMoreItem

const skeleton: LatestSectionItem[] = Array.from({ length: 10 }, (_, index) => ({
  type: 'story',
  value: PLACEHOLDER,
  position: { cardPosition: 1, objectPosition: index + 1 },
}))

/**
 * The rows of the latest content. In tracking events the whole list counts as one card, so `cardPosition` is always 1.
 */
export function composeLatestSections({
  edges,
  hasFailed,
  ...feed
}: LatestSources): LatestSectionItem[] {
  if (!edges) return hasFailed ? [] : skeleton
  const cards = edges.flatMap(({ object }, index) =>
    feedCardRow(object).map(
      row => ({ ...row, position: { cardPosition: 1, objectPosition: index + 1 } }) as FeedCardItem,
    ),
  )
  if (cards.length === 0) return cards
  return [...cards, ...feedEnd(feed).map(row => ({ ...row, position: { cardPosition: 1 } }))]
}
