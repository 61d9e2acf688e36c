import { FlatList, type FlatListProps, type ViewToken } from 'react-native'
import { layOutEqually } from '@/uikit'
import { ViewportObserverContext } from './useInViewObserver'
import { type ObservedListProps, useObservedList } from './useObservedList'

interface Report<Item> {
  viewableItems: ViewToken<Item>[]
  changed: ViewToken<Item>[]
}

type Observed<Item> = ObservedListProps<FlatList<Item>, Report<Item>>

type Props<Item> = Omit<FlatListProps<Item>, keyof Observed<Item> | 'ref'> &
  Observed<Item> & {
    /** For a row of cards: the way from one to the next. Those far from view wait. */
    cardDistance?: number
  }

/** A flat list whose rows learn through `useInViewObserver` whether they are in view. */
export function FlatListViewObserver<Item>({ cardDistance, ...props }: Props<Item>) {
  const { observer, listProps } = useObservedList(props)
  return (
    <ViewportObserverContext value={observer}>
      <FlatList
        {...(cardDistance && cardRow)}
        getItemLayout={cardDistance ? layOutEqually(cardDistance) : undefined}
        {...props}
        {...listProps}
      />
    </ViewportObserverContext>
  )
}

/**
 * More cards in one go would stall the feed that is being scrolled, and pictures that never come into
 * view would take the line from those that do.
 */
const cardRow = { initialNumToRender: 1, maxToRenderPerBatch: 1, windowSize: 1.5 }
