import type { SectionItem } from '@/shell/SectionItem'
import {
  type FeedCardItem,
  type FeedObject,
  type FeedState,
  feedCards,
  feedEnd,
  type LoadMoreItem,
} from './feedItems'
import { SectionList } from './SectionList'

type Entries = readonly { object: FeedObject | null }[]

export interface UserContentSources {
  popular: Entries
  newest: FeedState & { edges: Entries; hasFailed: boolean }
}

export type UserContentSectionItem =
  | SectionItem<'heading', string>
  | FeedCardItem
  | SectionItem<'invariant', 'no-content'>
  | LoadMoreItem

/** The rows of the stories that readers have written: first the most read ones, then the latest. */
export function composeUserContentSections({
  popular,
  newest,
}: UserContentSources): UserContentSectionItem[] {
  const list = new SectionList<UserContentSectionItem>()
  const addStories = (heading: string, entries: Entries) => {
    if (entries.length > 0) list.add({ type: 'heading', value: heading }, ...feedCards(entries))
  }
  addStories('Baca artikel populer', popular)
  addStories('Baca artikel baru', newest.edges)
  if (newest.edges.length > 0 || newest.loading) list.add(...feedEnd(newest))
  else if (newest.hasFailed) list.add({ type: 'invariant', value: 'no-content' })
  return list.items
}
