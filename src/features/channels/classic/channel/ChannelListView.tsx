import type { Channel } from '@/core/data/types'
import type { ScrollableList } from '@/features/feed/FeedList'
import { FeedListView } from '@/features/feed/FeedListView'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { composeChannelPageWidgetInjectionElement } from '@/features/widgets/classic/widgetInjections'
import { useFindAllChannelWidgetsByChannelIDQuery } from '@/features/widgets/operations/FindAllChannelWidgetsByChannelIDQuery'
import { ArtworkStateView } from '@/uikit'
import { type ChannelOptions, composeInjectionElements } from './composeInjectionElements'

interface Props {
  channel: Channel
  elements: FeedElement[]
  loading: boolean
  /** A new key remounts the list. */
  uniqueKey: string
  options: ChannelOptions
  listViewRef: (list: ScrollableList | null) => void
  onRefresh: () => void
  onFetchMore?: () => void
}

/** The list of a channel: its compartments, and below them the given rows. */
export default function ChannelListView({ channel, elements, uniqueKey, options, ...list }: Props) {
  const widgets = useFindAllChannelWidgetsByChannelIDQuery({
    variables: { id: channel.id, cursor: '1', cursorType: 'PAGE', size: 10 },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const compartments = composeInjectionElements({ channel, options })
  // After a failure this composes the rows without widgets. Otherwise the skeleton of the polls would stay for ever.
  const injectionElements =
    widgets.loading && !widgets.data
      ? compartments
      : composeChannelPageWidgetInjectionElement(
          compartments,
          widgets.data?.FindAllChannelWidgetsByChannelID?.edges,
          channel.id,
          channel.slug,
        )
  const refresh = () => {
    list.onRefresh()
    widgets.refetch().catch(() => {})
  }
  return (
    <FeedListView
      {...list}
      listKey={`ChannelDetail:${uniqueKey}`}
      elements={elements}
      notice={elements.length > 0 ? undefined : <ArtworkStateView type="no-content" />}
      injectionElements={injectionElements}
      loading={list.loading || widgets.loading}
      onRefresh={refresh}
      estimatedItemSize={700}
      hideSeparator
    />
  )
}
