import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { type ListEnd, useListEnd } from './useListEnd'

type Props<Item> = Omit<FlatListProps<Item>, keyof ListEnd<Item>> &
  ListEnd<Item> & { ref?: Ref<FlatList<Item>> }

/** React Native's own list, which unlike `RecyclingList` keeps the state of each row. */
export function PlainList<Item>({ isLoading, onEndReached, ...props }: Props<Item>) {
  const reachEnd = useListEnd(props.data, {
    keyExtractor: props.keyExtractor,
    isLoading,
    onEndReached,
  })
  return <FlatList {...props} onEndReached={onEndReached && (() => reachEnd(props.data))} />
}
