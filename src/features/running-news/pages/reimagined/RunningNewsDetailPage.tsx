import type { FlashListRef } from '@shopify/flash-list'
import { use, useRef } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FeedContext } from '@/features/home/reimagined/list/FeedContext'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { FeedListView, type FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { RunningNewsCardView } from '@/features/home/reimagined/sections/RunningNewsCardView'
import { StickyBottomShareView } from '@/features/sharing/reimagined/StickyBottomShareView'
import { SummaryDetailCompartment } from '@/features/story/pages/reimagined/SummaryDetailCompartment'
import { BelowHeader } from '@/navigation/BelowHeader'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { useAutoHideBottomView } from '@/navigation/useAutoHideBottomView'
import { useCoverHeader } from '@/navigation/useCoverHeader'
import { useOnReopen } from '@/navigation/useOnReopen'
import { settings } from '@/settings'
import { ServerDown } from '@/shell/ServerDown'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { Placeholder, Separator } from '@/uikit2'
import { useOnceWhen } from '../useOnceWhen'
import { getThreadTrackingContext } from '../useThread'
import type { ThreadSectionItem } from './thread/composeThreadSections'
import { HighlightedLink } from './thread/HighlightedLink'
import { RunningNewsContentFeedHeading } from './thread/RunningNewsContentFeedHeading'
import { coverRatio, RunningNewsHeader } from './thread/RunningNewsHeader'
import { useComposeRunningNewsDetailData } from './thread/useComposeRunningNewsDetailData'

const cover = {
  coverAspectRatio: coverRatio,
  transition: { startPosition: 70, endPosition: 80 },
} as const

/** The page of a breaking-news thread in the default interface. */
export default function RunningNewsDetailPage() {
  const { slug } = useRouteParams<'RunningNewsDetail'>()
  return (
    <Track part={{ page: PageTypes.BREAKING_NEWS }}>
      <Thread key={slug} slug={slug} />
    </Track>
  )
}

function Thread({ slug }: { slug: string }) {
  const data = useComposeRunningNewsDetailData(slug)
  const { collectionData: collection, lookup, refetch } = data
  const { Track: TrackThread, trackEvent } = useTracking({ context: data.trackingContext })
  useOnceWhen(Boolean(collection), () => trackEvent({ name: EventTypes.PAGE_VIEW }))
  const isLoading = !collection && lookup.loading
  const { scrollY, transition, updateHeaderOnScroll } = useCoverHeader(
    collection || isLoading ? cover : undefined,
  )
  const { handleAutoHideScroll, autoHideToBottomStyle } = useAutoHideBottomView()
  const { bottom } = useSafeAreaInsets()
  const list = useRef<FlashListRef<ThreadSectionItem>>(null)
  useOnReopen(() => {
    data.showNewest()
    list.current?.scrollToOffset({ offset: 0, animated: false })
  })

  if (isLoading) return <Placeholder width="100%" ratio={coverRatio} />
  if (!collection) {
    return (
      <BelowHeader>
        <RecordFallback {...lookup} onRetry={refetch} />
      </BelowHeader>
    )
  }
  return (
    <>
      <TrackThread>
        <FeedListView
          listRef={list}
          data={data.sectionData}
          loading={data.loading}
          refetch={refetch}
          fetchMore={data.fetchMore}
          insets={{ top: 0, bottom: bottom + 80 }}
          Row={ThreadRow}
          Separator={ThreadSeparator}
          onScroll={event => {
            updateHeaderOnScroll(event)
            handleAutoHideScroll(event)
          }}
        />
        {transition && Boolean(collection.highlightedMenus?.length) && (
          <HighlightedLink
            scrollY={scrollY}
            transitionPosition={transition}
            collection={collection}
          />
        )}
      </TrackThread>
      <StickyBottomShareView
        animatedStyle={autoHideToBottomStyle}
        type="RUNNING_NEWS"
        slug={collection.slug}
        title={collection.title ?? ''}
        description={collection.description ?? ''}
        message={`Ikuti kronologi lengkap berita ini di ${settings.OWN_WEB_HOST}`}
        shareSlug={`breakingnews/${collection.slug}`}
        captionSpace="space"
        trackingData={{ context: getThreadTrackingContext(collection) }}
        image={collection.coverMedia?.externalURL ?? undefined}
      />
    </>
  )
}

const ThreadSeparator = ({ leadingItem }: FeedNeighbours<ThreadSectionItem>) =>
  leadingItem.type === 'running-news-summary' ? <Separator size="small" /> : null

function ThreadRow({ item, index }: FeedRowProps<ThreadSectionItem>) {
  const { cardPosition, objectPosition } = item.position ?? {}
  const trackingData = { context: { card_position: cardPosition, object_position: objectPosition } }
  switch (item.type) {
    case 'running-news-header':
      return <RunningNewsHeader collection={item.value} trackingData={trackingData} />
    case 'running-news-summary':
      return <SummaryDetailCompartment title="Rangkuman Breaking News" brief={item.value} />
    case 'running-news-content-feed-heading':
      return (
        <RunningNewsContentFeedHeading
          totalContent={item.value.totalContent}
          value={item.value.value}
          onChangeValue={item.value.onChange}
          trackingData={trackingData}
        />
      )
    case 'running-news-content-feed':
      return (
        <RunningNewsCardView
          index={index}
          content={item.value}
          isNewestItem={item.value.isNewest}
          trackingData={trackingData}
        />
      )
    case 'failed':
      return <FailedTimeline />
    case 'loadmore':
      return <FeedEnd state={item.value} />
  }
}

const FailedTimeline = () => <ServerDown onRetry={use(FeedContext).refetch} />
