import { SectionList, type SectionListProps, type ViewToken } from 'react-native'
import { ViewportObserverContext } from './useInViewObserver'
import { type ObservedListProps, useObservedList } from './useObservedList'

interface Report<Item> {
  viewableItems: ViewToken<Item>[]
  changed: ViewToken<Item>[]
}

type Observed<Item, Section> = ObservedListProps<SectionList<Item, Section>, Report<Item>>

type Props<Item, Section> = Omit<
  SectionListProps<Item, Section>,
  keyof Observed<Item, Section> | 'ref'
> &
  Observed<Item, Section>

/** A sectioned list whose rows know through `useInViewObserver` whether they are in view. */
export function SectionListViewObserver<Item, Section>(props: Props<Item, Section>) {
  const { observer, listProps } = useObservedList(props)
  return (
    <ViewportObserverContext value={observer}>
      <SectionList {...props} {...listProps} />
    </ViewportObserverContext>
  )
}
