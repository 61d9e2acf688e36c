import { use } from 'react'
import { SnapHorizontalListView } from '@/features/media/reimagined/snaps/SnapHorizontalListView'
import { SnapStripPlaceholder } from '@/features/media/reimagined/snaps/SnapStripPlaceholder'
import type { SnapListItem } from '@/features/media/snaps/SnapContext'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { MarketingAdBanner } from '@/tracking/ads/MarketingAdBanner'
import { Track } from '@/tracking/layer'
import { PageTypes } from '@/tracking/pageAndCardTypes'
import { Placeholder, Separator, View } from '@/uikit2'
import type { HomeSectionItem } from '../../reimagined/composers/composeHomeSections'
import { useComposeHomeSectionData } from '../../reimagined/composers/useComposeHomeSectionData'
import { EmptyFeed } from '../../reimagined/list/EmptyFeed'
import { FeedContext } from '../../reimagined/list/FeedContext'
import { FeedListView, type FeedNeighbours } from '../../reimagined/list/FeedListView'
import type { FeedRowProps } from '../../reimagined/list/FeedRow'
import { FeedSection } from '../../reimagined/list/FeedSection'
import { AudioStorySectionView } from '../../reimagined/sections/AudioStorySectionView'
import { BreakingNewsCompartment } from '../../reimagined/sections/BreakingNewsCompartment'
import { ChannelStoriesSectionView } from '../../reimagined/sections/ChannelStoriesSectionView'
import { CommonCompartmentFooter } from '../../reimagined/sections/CommonCompartmentFooter'
import { LrvplusHeroCardConfig } from '../../reimagined/sections/LrvplusHeroCardConfig'
import { LrvplusHeroCardView } from '../../reimagined/sections/LrvplusHeroCardView'
import { RunningNewsCardView } from '../../reimagined/sections/RunningNewsCardView'

export default function HomePage() {
  return (
    <Track part={{ page: PageTypes.HOME }} dispatchOnMount>
      <HomeList />
    </Track>
  )
}

function HomeList() {
  const { isEmpty, ...sections } = useComposeHomeSectionData()
  return (
    <FeedListView
      {...sections}
      Row={HomeRow}
      Separator={HomeSeparator}
      notice={isEmpty ? <EmptyFeed /> : undefined}
    />
  )
}

/**
 * There are no lines between the rows of the breaking news. An advertisement renders its own line, because often there
 * is no ad to show.
 */
const HomeSeparator = ({ leadingItem: { type } }: FeedNeighbours<HomeSectionItem>) =>
  rowsWithoutSeparator.has(type) ? null : <Separator size="small" />

const rowsWithoutSeparator = new Set<HomeSectionItem['type']>([
  'running-news-compartment-header',
  'running-news-content',
  'marketing-banner',
])

const withoutPadding = ['NO_PADDING']

const fullHeroCard = new Set([
  LrvplusHeroCardConfig.SHOW_DESCRIPTION,
  LrvplusHeroCardConfig.SHOW_SUBSCRIBE_BUTTON,
])

function HomeRow({ item, index }: FeedRowProps<HomeSectionItem>) {
  if (item.value === PLACEHOLDER) {
    return item.type === 'snap' ? (
      <SnapStripPlaceholder />
    ) : (
      <Placeholder width="100%" ratio={[5, 7]} />
    )
  }
  const { cardPosition = 0, objectPosition = 1 } = item.position ?? {}
  const sectionProps = { index, trackingData: { cardPosition } }
  switch (item.type) {
    case 'running-news-compartment-header':
      return (
        <BreakingNewsCompartment
          collection={item.value}
          index={index}
          trackingData={{ context: { card_position: cardPosition } }}
        />
      )
    case 'running-news-content':
      return (
        <RunningNewsCardView
          content={item.value}
          index={index}
          isNewestItem={objectPosition === 1}
          trackingData={{
            context: { card_position: cardPosition, object_position: objectPosition },
          }}
        />
      )
    case 'running-news-footer':
      return (
        <View marginTop={20}>
          <CommonCompartmentFooter
            type="running-news"
            slug={item.value.slug}
            title={item.value.title ?? ''}
          />
        </View>
      )
    case 'audio-recommendation':
      return (
        <AudioStorySectionView
          audioStory={item.value}
          headerTitle="Dengar audio populer"
          {...sectionProps}
        />
      )
    case 'pinned-lrvplus':
      return <LrvplusHeroCardView collection={item.value} {...sectionProps} />
    case 'lrvplus':
      return <LrvplusHeroCardView collection={item.value} config={fullHeroCard} {...sectionProps} />
    case 'channel-stories':
      return <ChannelStoriesSectionView {...item.value} {...sectionProps} />
    case 'snap':
      return <SnapStrip snaps={item.value} index={index} />
    case 'marketing-banner':
      return (
        <MarketingAdBanner adName={item.value} config={withoutPadding}>
          <Separator size="small" />
        </MarketingAdBanner>
      )
    default:
      return <FeedSection item={item} index={index} />
  }
}

function SnapStrip({ snaps, index }: { snaps: SnapListItem[]; index: number }) {
  const { isRefreshing } = use(FeedContext)
  return <SnapHorizontalListView data={snaps} isRefreshing={isRefreshing} index={index} />
}
