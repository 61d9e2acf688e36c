import { withoutRepeats } from '@/core/data/paging/usePagedFeed'
import type { Channel, CursorInfo, StoryMini } from '@/core/data/types'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import type { LoadMoreItem } from './feedItems'
import { SectionList } from './SectionList'

export interface TrendingSources {
  channels?: Channel[] | null
  /** Absent until a list is there. */
  stories?: { edges: StoryMini[]; cursorInfo?: CursorInfo | null } | null
  loading: boolean
  hasFailed: boolean
}

export type TrendingSectionItem =
  | SectionItem<'channel-selector', Channel[]>
  | SectionItem<'story', StoryMini>
  | SectionItem<'story', typeof PLACEHOLDER>
  | SectionItem<'invariant', 'error-page' | 'no-content'>
  | LoadMoreItem

/** The channels to choose from, then what is read most in the chosen one. */
export function composeTrendingSections({
  channels,
  stories,
  loading,
  hasFailed,
}: TrendingSources): TrendingSectionItem[] {
  const list = new SectionList<TrendingSectionItem>()
  if (channels) list.add({ type: 'channel-selector', value: channels })
  if (stories && stories.edges.length > 0) {
    for (const { entry } of withoutRepeats(stories.edges)) list.add({ type: 'story', value: entry })
    if (loading) list.add({ type: 'loadmore', value: 'loading' })
    else if (!stories.cursorInfo?.hasMore) list.add({ type: 'loadmore', value: 'finished' })
  } else if (loading) {
    for (let i = 0; i < 10; i++) list.add({ type: 'story', value: PLACEHOLDER })
  } else if (stories || hasFailed) {
    list.add({ type: 'invariant', value: hasFailed ? 'error-page' : 'no-content' })
  }
  return list.items
}
