import { DailyDigestCard } from '@/features/channels/digest/DailyDigestCard'
import { row } from '@/features/feed/classic/FeedBox'
import type { InjectedElement } from '@/features/feed/mergeFeedRows'
import { CategoryCompartment } from '@/features/home/classic/CategoryCompartment'
import { HeadlineView } from '@/features/home/classic/HeadlineView'
import { LoginStateBanner } from '@/features/home/classic/LoginStateBanner'
import { PromotedLinksView } from '@/features/home/classic/PromotedLinksView'
import { TrendingSectionHeader } from '@/features/home/classic/TrendingSectionHeader'
import { UnifierTopicBigCardListView } from '@/features/home/classic/UnifierTopicBigCardListView'
import { UserContentCompartment } from '@/features/home/classic/UserContentCompartment'
import { HorizontalVideoListView } from '@/features/media/classic/video/HorizontalVideoListView'
import { CollectionHorizontalListView } from '@/features/premium/classic/CollectionHorizontalListView'
import { PinnedPremiumTopicCompartment } from '@/features/premium/classic/PinnedPremiumTopicCompartment'
import { PinnedPremiumTopicSections } from '@/features/premium/classic/PinnedPremiumTopicSections'
import { RunningNewsCompartment } from '@/features/running-news/classic/RunningNewsCompartment'
import { QuickCountWidget } from '@/features/widgets/classic/QuickCountWidget'
import { RamadhanWidgetRenderer } from '@/features/widgets/classic/ramadan/RamadhanWidgetRenderer'
import { UnifierTopicPollingCardPlaceholder } from '@/features/widgets/classic/UnifierTopicPollingCard'
import { homeWidgetPairs } from '@/features/widgets/classic/widgetPairs'
import { AdName } from '@/tracking/ads/getAdConfig'
import { MarketingAdBanner } from '@/tracking/ads/MarketingAdBanner'
import { CardNames, CardTypes } from '@/tracking/constants'
import { View } from '@/uikit'

export interface HomeOptions {
  /** The daily digest to show. Null for the latest. */
  summary: { summaryID: string | null }
  headline: { onHeadlineUpdate: (isRefreshed: boolean) => void }
}

interface Input {
  /** Changes with each reload of the home page. */
  uniqueKey: string
  isRefreshed: boolean
  /** Whether `CollectionHorizontalListView` must fetch its content instead of showing the cached one. */
  shouldFetchFromNetwork: boolean
  /** Whether there are trending stories or their skeletons, which need a heading. */
  hasTrending: boolean
  options: HomeOptions
}

/**
 * The compartments and their positions between the stories of the home page. A compartment whose type ends with
 * `uniqueKey` remounts with each reload. The row `reserved-0` is empty until `composeHomepageWidgetInjectionElement`
 * replaces it with a live video.
 */
export function useComposeInjectionElements({
  uniqueKey,
  isRefreshed,
  shouldFetchFromNetwork,
  hasTrending,
  options,
}: Input): InjectedElement[] {
  return [
    row(0, 'pinned-premium-menu-slider', <PinnedPremiumTopicCompartment placement="HOME" />),
    row(homeWidgetPairs.VideoWidget, 'reserved-0'),
    row(
      2,
      'running-news',
      <RunningNewsCompartment index={2} cardPositionIndex={2} followButtonPosition="TOP" />,
    ),
    row(3, 'promoted-links', <PromotedLinksView cardPositionIndex={3} />),
    row(
      4,
      'headline',
      <View marginTop={16}>
        <HeadlineView
          placement="HOMEPAGE"
          cardPositionIndex={4}
          highlighted={isRefreshed}
          updateHeadlineSucceed={options.headline.onHeadlineUpdate}
        />
      </View>,
    ),
    row(5, 'ramadhan-widget', <RamadhanWidgetRenderer index={5} />),
    row(6, 'quick-count-widget', <QuickCountWidget cardPositionIndex={6} />),
    row(7, 'category-compartement', <CategoryCompartment />),
    row(8, 'marketing-ad-unit', <MarketingAdBanner adName={AdName.HOMEPAGE_BANNER} />),
    row(9, 'LoginStateBanner', <LoginStateBanner />),
    row(10, `TrendingUnifierHeader:${uniqueKey}`, hasTrending && <TrendingSectionHeader />),
    row(
      13,
      `summary:${uniqueKey}`,
      <DailyDigestCard
        summaryId={options.summary.summaryID}
        trackingData={{ cardIndex: 4, position: 'home', trigger: 'cardIndex' }}
        hideBehaviour="DISSAPEARED"
      />,
    ),
    row(
      17,
      `VideoStory:${uniqueKey}`,
      <HorizontalVideoListView placementIndex={17} cardPositionIndex={6} />,
    ),
    row(
      18,
      `FirstPinnedPremiumTopic:${uniqueKey}`,
      <PinnedPremiumTopicSections placementIndex={18} />,
    ),
    row(
      19,
      `collection:${uniqueKey}`,
      <CollectionHorizontalListView
        shouldSingleFetch
        shouldFetchFromNetwork={shouldFetchFromNetwork}
        cardPositionIndex={7}
        index={19}
        fixedWidth
      />,
    ),
    row(homeWidgetPairs.PollingSectionWidget, 'polling', <UnifierTopicPollingCardPlaceholder />),
    row(28, 'user-content-compartment', <UserContentCompartment cardPositionIndex={8} />),
    row(
      29,
      'unifier-gallery',
      <UnifierTopicBigCardListView
        slug="galeri-foto"
        title="Kumpulan Foto"
        size={3}
        cardType={CardTypes.GALLERY_CARD}
        cardName={CardNames.GALLERY}
        cardPositionIndex={10}
      />,
    ),
  ]
}
