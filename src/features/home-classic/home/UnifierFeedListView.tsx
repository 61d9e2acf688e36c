import type { ScrollableList } from '../feed/FeedList'
import { FeedListView } from '../feed/FeedListView'
import type { FeedElement } from '../feed/mergeFeedRows'
import { type HomeOptions, useComposeInjectionElements } from './useComposeInjectionElements'

interface Props {
  trendingCards: FeedElement[]
  personalisedCards: FeedElement[]
  /** A new one draws the list anew. */
  uniqueKey: string
  loading: boolean
  isRefreshed: boolean
  shouldFetchFromNetwork: boolean
  options: HomeOptions
  listViewRef: (list: ScrollableList | null) => void
  onRefresh: () => void
  onFetchMore: () => void
  onScroll: () => void
}

/** The home's feed with its compartments. */
export function UnifierFeedListView({
  trendingCards,
  personalisedCards,
  uniqueKey,
  shouldFetchFromNetwork,
  options,
  ...list
}: Props) {
  const { isRefreshed } = list
  const injectionElements = useComposeInjectionElements({
    uniqueKey,
    isRefreshed,
    shouldFetchFromNetwork,
    options,
  })
  return (
    <FeedListView
      {...list}
      elements={[...trendingCards, ...personalisedCards]}
      listKey={`homeFeed-${uniqueKey}`}
      injectionElements={injectionElements}
      estimatedItemSize={450}
      onEndReachedThreshold={1}
      hideSeparator
    />
  )
}
