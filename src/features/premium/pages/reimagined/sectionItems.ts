import type { PLACEHOLDER, SectionItem } from '@/shell/SectionItem'
import type { Shelf } from '../lists/premiumLists'

/** In place of a list; says whether it is being asked for again. */
export type FailedItem = SectionItem<'failed', { loading: boolean }>

export type ShelfItem = SectionItem<'collections-topic', Shelf | typeof PLACEHOLDER>

/** Numbers the rows of a page from 1. */
export const numbered = <Row extends Omit<SectionItem, 'position'>>(rows: Row[]) =>
  rows.map((row, index) => ({ ...row, position: { cardPosition: index + 1 } }))
