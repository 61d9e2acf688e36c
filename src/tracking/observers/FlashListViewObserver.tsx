import type { FlashListProps, FlashListRef, ViewToken } from '@shopify/flash-list'
import type { ComponentType, Ref } from 'react'
import { RecyclingList } from '@/platform/list'
import { ViewportObserverContext } from './useInViewObserver'
import { type ObservedListProps, useObservedList } from './useObservedList'

interface Report<Item> {
  viewableItems: ViewToken<Item>[]
  changed: ViewToken<Item>[]
}

type Observed<Item> = ObservedListProps<FlashListRef<Item>, Report<Item>>

type Props<Item> = Omit<FlashListProps<Item>, keyof Observed<Item> | 'ref'> &
  Observed<Item> & {
    /** The list to draw, such as an animated recycling list. */
    as?: ComponentType<FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }>
  }

/** A recycling list whose rows learn through `useInViewObserver` whether they are in view. */
export function FlashListViewObserver<Item>({ as: List = RecyclingList, ...props }: Props<Item>) {
  const { observer, listProps } = useObservedList(props)
  const { onEndReached } = props
  return (
    <ViewportObserverContext value={observer}>
      <List
        automaticallyAdjustsScrollIndicatorInsets={!props.horizontal}
        scrollIndicatorInsets={props.horizontal ? undefined : { top: 0, right: 1 }}
        {...props}
        {...listProps}
        // In a browser the list of a covered screen has no height, and so stands at its end for ever.
        onEndReached={
          onEndReached &&
          (() => {
            if (listProps.ref.current?.getWindowSize().height) onEndReached()
          })
        }
      />
    </ViewportObserverContext>
  )
}
