import type { Channel } from '@/core/data/types'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import {
  type FeedCardItem,
  type FeedObject,
  type FeedState,
  feedCardRow,
  feedEnd,
  type LoadMoreItem,
} from './feedItems'
import { SectionList } from './SectionList'

export interface TrendingSources {
  channels?: Channel[] | null
  feed: FeedState & { edges: { object: FeedObject | null }[]; hasFailed: boolean }
}

export type TrendingSectionItem =
  | SectionItem<'channel-selector', Channel[]>
  | FeedCardItem
  | SectionItem<'invariant', 'error-page' | 'no-content'>
  | LoadMoreItem

/** The rows of the trending page: the channels to select from, and then the most read stories of the selected one. */
export function composeTrendingSections({
  channels,
  feed,
}: TrendingSources): TrendingSectionItem[] {
  const list = new SectionList<TrendingSectionItem>()
  if (channels) list.add({ type: 'channel-selector', value: channels })
  if (feed.edges.length > 0) {
    for (const card of feed.edges.flatMap(({ object }) => feedCardRow(object))) list.add(card)
    list.add(...feedEnd(feed))
  } else if (feed.loading) {
    for (let i = 0; i < 10; i++) list.add({ type: 'story', value: PLACEHOLDER })
  } else list.add({ type: 'invariant', value: feed.hasFailed ? 'error-page' : 'no-content' })
  return list.items
}
