import { FlatList, type FlatListProps, type ViewToken } from 'react-native'
import { ViewportObserverContext } from './useInViewObserver'
import { type ObservedListProps, useObservedList } from './useObservedList'

interface Report<Item> {
  viewableItems: ViewToken<Item>[]
  changed: ViewToken<Item>[]
}

type Observed<Item> = ObservedListProps<FlatList<Item>, Report<Item>>

type Props<Item> = Omit<FlatListProps<Item>, keyof Observed<Item> | 'ref'> & Observed<Item>

/** A flat list whose rows learn through `useInViewObserver` whether they are in view. */
export function FlatListViewObserver<Item>(props: Props<Item>) {
  const { observer, listProps } = useObservedList(props)
  return (
    <ViewportObserverContext value={observer}>
      <FlatList {...props} {...listProps} />
    </ViewportObserverContext>
  )
}
