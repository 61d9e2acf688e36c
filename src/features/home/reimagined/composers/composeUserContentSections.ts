import { withoutRepeats } from '@/core/data/paging/usePagedFeed'
import type { CursorInfo, StoryMini } from '@/core/data/types'
import type { PLACEHOLDER, SectionItem } from '@/shell/SectionItem'
import type { LoadMoreItem } from './feedItems'
import { SectionList } from './SectionList'

export interface UserContentSources {
  popular?: { edges: StoryMini[] } | null
  newest?: { edges: StoryMini[]; cursorInfo?: CursorInfo | null } | null
  loading: boolean
}

export type UserContentSectionItem =
  | SectionItem<'heading', string>
  | SectionItem<'story', StoryMini>
  | SectionItem<'story', typeof PLACEHOLDER>
  | LoadMoreItem

/** Readers' own stories: the most read ones, then the newest. */
export function composeUserContentSections({
  popular,
  newest,
  loading,
}: UserContentSources): UserContentSectionItem[] {
  const list = new SectionList<UserContentSectionItem>()
  const addStories = (heading: string, stories: StoryMini[] = []) => {
    if (stories.length === 0) return
    list.add(
      { type: 'heading', value: heading },
      ...withoutRepeats(stories).map(({ entry, index }) => ({
        type: 'story' as const,
        value: entry,
        objectPosition: index + 1,
      })),
    )
  }
  addStories('Baca artikel populer', popular?.edges)
  addStories('Baca artikel baru', newest?.edges)
  if (newest && newest.edges.length > 0) {
    if (loading) list.add({ type: 'loadmore', value: 'loading' })
    else if (!newest.cursorInfo?.hasMore) list.add({ type: 'loadmore', value: 'finished' })
  }
  return list.items
}
