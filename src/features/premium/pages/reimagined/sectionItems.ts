import type { PagedList } from '@/core/data/paging/usePagedList'
import type { PLACEHOLDER, SectionItem } from '@/shell/SectionItem'
import type { Shelf } from '../lists/premiumLists'

export type ShelfItem = SectionItem<'collections-topic', Shelf | typeof PLACEHOLDER>

/** Numbers the rows of a page from 1. */
export const numbered = <Row extends Omit<SectionItem, 'position'>>(rows: Row[]) =>
  rows.map((row, index) => ({ ...row, position: { cardPosition: index + 1 } }))

export function loadMoreRow({ loading, cursorInfo }: PagedList<unknown>) {
  const value = loading ? 'loading' : cursorInfo?.hasMore ? 'more' : 'finished'
  return { type: 'loadmore', value } as const
}
