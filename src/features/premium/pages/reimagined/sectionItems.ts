import type { PLACEHOLDER, SectionItem } from '@/shell/SectionItem'
import type { CollectionRow } from '../lists/premiumLists'

/** Rendered in place of a list that has failed. `loading` is true while it is refetched. */
export type FailedItem = SectionItem<'failed', { loading: boolean }>

export type CollectionRowItem = SectionItem<'collections-topic', CollectionRow | typeof PLACEHOLDER>

/** Adds the positions of a page's rows, from 1. */
export const addPositions = <Row extends Omit<SectionItem, 'position'>>(rows: Row[]) =>
  rows.map((row, index) => ({ ...row, position: { cardPosition: index + 1 } }))
