import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EmptyFeed } from '@/features/home/reimagined/list/EmptyFeed'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import { FeedHeading } from '@/features/home/reimagined/list/FeedHeading'
import { FeedListView } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { BreakingNewsCompartment } from '@/features/home/reimagined/sections/BreakingNewsCompartment'
import { CommonCompartmentFooter } from '@/features/home/reimagined/sections/CommonCompartmentFooter'
import { RunningNewsCardView } from '@/features/home/reimagined/sections/RunningNewsCardView'
import { useCoverHeader } from '@/navigation/useCoverHeader'
import { PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { View } from '@/uikit2'
import { bannerRatio, CatalogBanner } from './catalogue/CatalogBanner'
import type { CatalogSectionItem } from './catalogue/composeCatalogSections'
import { useComposeRunningNewsCataloglData } from './catalogue/useComposeRunningNewsCataloglData'

const cover = { coverAspectRatio: bannerRatio }

/** All threads of breaking news in the default interface. */
export default function RunningNewsCatalogPage() {
  return (
    <Track part={{ page: PageTypes.BREAKING_NEWS_CATALOGUE }} dispatchOnMount>
      <Catalog />
    </Track>
  )
}

function Catalog() {
  const { sectionData, ...list } = useComposeRunningNewsCataloglData()
  const { updateHeaderOnScroll } = useCoverHeader(sectionData.length > 0 ? cover : undefined)
  const { bottom } = useSafeAreaInsets()
  return (
    <FeedListView
      {...list}
      data={sectionData}
      insets={{ top: 0, bottom }}
      Row={CatalogRow}
      onScroll={updateHeaderOnScroll}
      empty={<EmptyFeed />}
    />
  )
}

function CatalogRow({ item, index }: FeedRowProps<CatalogSectionItem>) {
  const { cardPosition, objectPosition } = item.position ?? {}
  const row = {
    index,
    trackingData: { context: { card_position: cardPosition, object_position: objectPosition } },
  }
  switch (item.type) {
    case 'running-news-catalog-header':
      return <CatalogBanner />
    case 'pinned-running-news-header':
      return <BreakingNewsCompartment collection={item.value} {...row} />
    case 'pinned-running-news-content-feed-item':
      return <RunningNewsCardView content={item.value} {...row} />
    case 'pinned-running-news-footer-item':
      return (
        <CommonCompartmentFooter
          type="running-news"
          slug={item.value.slug}
          title={item.value.title ?? ''}
        />
      )
    case 'other-running-news-header':
      return (
        <View backgroundColorScheme="secondary">
          <FeedHeading>{item.value.title}</FeedHeading>
        </View>
      )
    case 'running-news-card-view':
      return (
        <View backgroundColorScheme="secondary" paddingX={20} paddingBottom={20}>
          <BreakingNewsCompartment type="card" collection={item.value} {...row} />
        </View>
      )
    case 'loadmore':
      return <FeedEnd state={item.value} />
  }
}
