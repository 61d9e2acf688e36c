import { type ComponentType, memo, type ReactNode } from 'react'
import type { SectionItem } from '@/shell/SectionItem'

export interface FeedRowProps<Item> {
  item: Item
  /** The row's place in the list, counted from 0. */
  index: number
}

interface Props<Item extends SectionItem> extends FeedRowProps<Item> {
  Row: ComponentType<FeedRowProps<Item>>
}

/**
 * The composers make all rows anew whenever anything changes, be it a page behind them. Only a row that
 * says something else is drawn again.
 */
export const FeedRow = memo(
  <Item extends SectionItem>({ Row, ...props }: Props<Item>) => <Row {...props} />,
  (before, after) =>
    before.Row === after.Row && before.index === after.index && isSameItem(before.item, after.item),
) as <Item extends SectionItem>(props: Props<Item>) => ReactNode

export const isSameItem = (before: SectionItem, after: SectionItem) =>
  before.type === after.type &&
  hasSameEntries(before.value, after.value) &&
  hasSameEntries(before.position, after.position)

/** Some values are lists or records that a composer puts together from what the cache holds. */
function hasSameEntries(before: unknown, after: unknown) {
  if (Object.is(before, after)) return true
  const [old, fresh] = [before, after].map(value => Object.entries(Object(value)))
  return (
    old.length === fresh.length &&
    fresh.every(([key, value], i) => old[i][0] === key && Object.is(old[i][1], value))
  )
}
