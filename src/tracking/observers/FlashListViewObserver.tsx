import type { FlashListRef, ViewToken } from '@shopify/flash-list'
import { RecyclingList, type RecyclingListProps } from '@/platform/list'
import { ViewportObserverContext } from './useInViewObserver'
import { type ObservedListProps, useObservedList } from './useObservedList'

interface Report<Item> {
  viewableItems: ViewToken<Item>[]
  changed: ViewToken<Item>[]
}

type Observed<Item> = ObservedListProps<FlashListRef<Item>, Report<Item>>

type Props<Item> = Omit<RecyclingListProps<Item>, keyof Observed<Item> | 'ref'> & Observed<Item>

/** A recycling list whose rows know through `useInViewObserver` whether they are in view. */
export function FlashListViewObserver<Item>(props: Props<Item>) {
  const { observer, listProps } = useObservedList(props)
  return (
    <ViewportObserverContext value={observer}>
      <RecyclingList
        automaticallyAdjustsScrollIndicatorInsets={!props.horizontal}
        scrollIndicatorInsets={props.horizontal ? undefined : { top: 0, right: 1 }}
        {...props}
        {...listProps}
      />
    </ViewportObserverContext>
  )
}
