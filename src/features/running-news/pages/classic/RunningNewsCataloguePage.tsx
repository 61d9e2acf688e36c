import { useState } from 'react'
import { FeedListView } from '@/features/feed/FeedListView'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { PageTypes } from '@/tracking/constants'
import type { ScrollTrackHistory } from '@/tracking/impressions/ScrollTracking'
import { Track } from '@/tracking/layer'
import { isPinnedRunningNews } from '../../classic/isRunningNewsLive'
import { useMenuBadge } from '../../useRunningNews'
import { useCatalogue } from '../useCatalogue'
import {
  CatalogueBanner,
  CataloguePlaceholder,
  PinnedThread,
  RunningNewsCatalogueCard,
} from './catalogueRows'

/** All threads of breaking news in the classic interface. */
export default function RunningNewsCataloguePage() {
  return (
    <Track part={{ page: PageTypes.BREAKING_NEWS_CATALOGUE }} dispatchOnMount>
      <Catalogue />
    </Track>
  )
}

function Catalogue() {
  const { collections, ...feed } = useCatalogue()
  const { loading, hasMore } = feed
  const [scrollTrackHistory] = useState<ScrollTrackHistory>(() => new Map())
  const pinned = collections.find(isPinnedRunningNews)
  // The pinned thread can be on a page that hasn't loaded yet.
  const isPinnedKnown = feed.cursorInfo && !loading && (pinned || !hasMore)
  useMenuBadge(isPinnedKnown ? Boolean(pinned) : undefined)

  const rows = collections.map((collection, index) =>
    collection === pinned ? (
      <PinnedThread
        key={collection.id}
        flashListItemType="running-news-pinned"
        collection={collection}
        hasOthers={index < collections.length - 1}
      />
    ) : (
      <RunningNewsCatalogueCard
        key={collection.id}
        flashListItemType="feed"
        collection={collection}
        isFirstItemPinnedRunningNews={collections[0] === pinned}
        scrollTrackHistory={scrollTrackHistory}
      />
    ),
  )
  return (
    <FeedListView
      // The new key remounts the list when the threads replace the skeletons. Otherwise the list keeps the visible
      // skeleton in place while higher rows are inserted above it.
      listKey={rows.length > 0 ? 'CollectionCatalogue' : 'placeholders'}
      estimatedItemSize={450}
      feed={feed}
      headerComponent={banner}
      elements={loading && rows.length === 0 ? placeholders : rows}
      // The list itself shows a spinner for the next page, and a button after a failed one.
      additionalFooterComponent={
        rows.length > 0 && !feed.isFetchingMore && !feed.hasNextPageFailed ? (
          <LoadMoreButton hasMore={hasMore} loading={hasMore} />
        ) : undefined
      }
    />
  )
}

const banner = <CatalogueBanner />

const placeholders = Array.from({ length: 10 }, (_, index) => (
  <CataloguePlaceholder key={String(index)} />
))
