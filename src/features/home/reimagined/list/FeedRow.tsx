import { type ComponentType, memo, type ReactNode } from 'react'
import type { SectionItem } from '@/shell/SectionItem'

export interface FeedRowProps<Item> {
  item: Item
  /** The index in the list, counted from 0. */
  index: number
}

interface Props<Item extends SectionItem> extends FeedRowProps<Item> {
  Row: ComponentType<FeedRowProps<Item>>
}

/** Composers create new row objects on every change. A row re-renders only if its content or index differs. */
export const FeedRow = memo(
  <Item extends SectionItem>({ Row, ...props }: Props<Item>) => <Row {...props} />,
  (before, after) =>
    before.Row === after.Row && before.index === after.index && isSameItem(before.item, after.item),
) as <Item extends SectionItem>(props: Props<Item>) => ReactNode

export const isSameItem = (before: SectionItem, after: SectionItem) =>
  before.type === after.type &&
  hasSameEntries(before.value, after.value) &&
  hasSameEntries(before.position, after.position)

/** Compares the entries, because some composers create a new array or object from the same cached records. */
function hasSameEntries(before: unknown, after: unknown) {
  if (Object.is(before, after)) return true
  const [previous, current] = [before, after].map(value => Object.entries(Object(value)))
  return (
    previous.length === current.length &&
    current.every(([key, value], i) => previous[i][0] === key && Object.is(previous[i][1], value))
  )
}
