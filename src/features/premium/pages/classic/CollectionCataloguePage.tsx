import { useIsFocused } from '@react-navigation/native'
import { refetchSources } from '@/core/data/refetchSources'
import { FeedListView } from '@/features/feed/FeedListView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { ServerDown } from '@/shell/ServerDown'
import { useOnBecomingTrue } from '@/shell/useOnBecomingTrue'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { CollectionCatalogButtonShare } from '../../classic/CollectionCatalogButtonShare'
import { CollectionHorizontal } from '../../classic/CollectionHorizontal'
import { SELECTION, useCatalogue } from '../lists/premiumLists'
import { CollectionNotificationChecker } from './CollectionNotificationChecker'
import { getCategoryPath } from './getCategoryPath'
import { Tagline } from './Tagline'

const page = PageTypes.COLLECTION_CATALOGUE

/** The premium tab of the classic interface. */
export default function CollectionCataloguePage() {
  const { Track, trackEvent } = useTracking({ page }, { dispatchOnMount: true })
  useOnBecomingTrue(useIsFocused(), () => trackEvent())
  const { selection, topics, collectionRows, topicRows, isFirstLoading, loading } = useCatalogue({
    cacheTtl: 60,
  })
  const refresh = () => refetchSources(topics, selection.hasFailed && selection)
  const failure = <ServerDown key="failure" loading={loading} onRetry={refresh} />

  const fetchMoreCollection = () => {
    trackEvent({
      name: EventTypes.AUTO_LOAD_MORE,
      card: CardTypes.REGULAR_LIST,
      context: { card_name: CardNames.LORVANTA_PLUS_LIST, card_position: topicRows.length },
    })
    topics.fetchMore()
  }
  const rows = collectionRows.map(({ topic, collections }, position) => (
    <CollectionHorizontal
      key={topic.id}
      id={topic.id}
      qaTag={topic === SELECTION ? 'container-selected' : `container-topic-${position}`}
      fixedWidth
      cardPositionIndex={position + 1}
      cardPosInitialIndex={1}
      data={collections}
      title={topic.name ?? ''}
      loadMoreTo={getCategoryPath(topic)}
    />
  ))
  const hasMore = Boolean(topics.cursorInfo?.nextCursor)
  const elements = selection.hasFailed && !topics.hasFailed ? [failure, ...rows] : rows

  return (
    <Track>
      <CollectionNotificationChecker />
      <FeedListView
        listKey={isFirstLoading ? 'placeholders' : 'collection-catalogue'}
        estimatedItemSize={350}
        getItemType={(_entry, position) => (position === 0 ? 'banner' : 'compartment')}
        elements={isFirstLoading ? placeholders : elements}
        injectionElements={[[0, <Tagline key="tagline" />]]}
        loading={loading}
        headerComponent={<CollectionCatalogButtonShare pageType={page} />}
        notice={topics.hasFailed && !isFirstLoading && !hasMore ? failure : undefined}
        additionalFooterComponent={isFirstLoading || hasMore ? undefined : <LoadMoreButton />}
        onRefresh={refresh}
        onFetchMore={hasMore ? fetchMoreCollection : undefined}
      />
    </Track>
  )
}

const placeholders = [1, 2, 3].map(key => (
  <CollectionHorizontal key={key} id="placeholder" fixedWidth isPlaceholder />
))
