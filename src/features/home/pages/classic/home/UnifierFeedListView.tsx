import type { ScrollableList } from '@/features/feed/FeedList'
import { FeedListView } from '@/features/feed/FeedListView'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { useFindAllChannelWidgetsOnHomepageQuery } from '@/features/home/operations/FindAllChannelWidgetsOnHomepageQuery'
import { composeHomepageWidgetInjectionElement } from '@/features/widgets/classic/widgetInjections'
import { type HomeOptions, useComposeInjectionElements } from './useComposeInjectionElements'

interface Props {
  trendingCards: FeedElement[]
  personalisedCards: FeedElement[]
  /** A new key remounts the list. */
  uniqueKey: string
  loading: boolean
  isRefreshed: boolean
  shouldFetchFromNetwork: boolean
  options: HomeOptions
  listViewRef: (list: ScrollableList | null) => void
  onRefresh: () => void
  onFetchMore?: () => void
  onScroll: () => void
}

/** The list of the "For You" page: its stories and the compartments between them. */
export function UnifierFeedListView({
  trendingCards,
  personalisedCards,
  uniqueKey,
  isRefreshed,
  shouldFetchFromNetwork,
  options,
  ...list
}: Props) {
  const compartments = useComposeInjectionElements({
    uniqueKey,
    isRefreshed,
    shouldFetchFromNetwork,
    hasTrending: trendingCards.length > 0,
    options,
  })
  const widgets = useFindAllChannelWidgetsOnHomepageQuery({
    variables: { cursor: '1', cursorType: 'PAGE', size: 10 },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  })
  // During a refetch the previous widgets stay, so that the rows don't move.
  const placements = widgets.data?.FindAllChannelWidgetsOnHomepage?.edges
  const injectionElements =
    placements || widgets.error
      ? composeHomepageWidgetInjectionElement(compartments, placements)
      : compartments
  const refresh = () => {
    list.onRefresh()
    widgets.refetch().catch(() => {})
  }
  return (
    <FeedListView
      {...list}
      loading={list.loading || widgets.loading}
      onRefresh={refresh}
      elements={[...trendingCards, ...personalisedCards]}
      listKey={`homeFeed-${uniqueKey}`}
      injectionElements={injectionElements}
      estimatedItemSize={450}
      onEndReachedThreshold={1}
      hideSeparator
    />
  )
}
