import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { centreEmptyState, type GrowingFooter } from './centreEmptyState'
import { type ListEnd, useListEnd } from './useListEnd'

type Props<Item> = Omit<FlatListProps<Item>, keyof ListEnd<Item>> &
  ListEnd<Item> &
  GrowingFooter & { ref?: Ref<FlatList<Item>> }

/** React Native's own list, which unlike `RecyclingList` keeps the state of each row. */
export function PlainList<Item>({
  isLoading,
  onEndReached,
  hasGrowingFooter,
  ...props
}: Props<Item>) {
  const { data, keyExtractor } = props
  // Not the rows themselves: if a refresh replaces some and the list stays as high, FlatList doesn't report its end again.
  const count = data?.length
  const reachEnd = useListEnd(data, { keyExtractor, isLoading, onEndReached }, count)
  return (
    <FlatList
      {...props}
      {...centreEmptyState({ ...props, isLoading, hasGrowingFooter })}
      onEndReached={onEndReached && (() => reachEnd(count))}
    />
  )
}
