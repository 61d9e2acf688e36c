import { useHeaderHeight } from '@react-navigation/elements'
import type { Collection } from '@/core/data/types'
import { FeedCard } from '@/features/home/reimagined/list/FeedCard'
import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import type { FeedNeighbours } from '@/features/home/reimagined/list/FeedListView'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { LrvplusHeroCardConfig } from '@/features/home/reimagined/sections/LrvplusHeroCardConfig'
import { LrvplusHeroCardView } from '@/features/home/reimagined/sections/LrvplusHeroCardView'
import { BelowHeader } from '@/navigation/BelowHeader'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { useCoverHeader } from '@/navigation/useCoverHeader'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Heading, Placeholder, Separator, View } from '@/uikit2'
import { FailedList } from './FailedList'
import { FeedWithShareBar } from './FeedWithShareBar'
import { LorvantaPlusCarouselConfig, LorvantaPlusCarouselView } from './LorvantaPlusCarouselView'
import {
  type DetailItem,
  useComposeLorvantaPlusDetailData,
} from './useComposeLorvantaPlusDetailData'

const cover = {
  coverAspectRatio: [5, 7],
  transition: { startPosition: 70, endPosition: 80 },
} as const

export default function LorvantaPlusDetailPage() {
  const { slug } = useRouteParams<'LorvantaPlusDetail'>()
  // Remounts for another collection, so that its list starts at the top.
  return <CollectionFeed key={slug} slug={slug} />
}

function CollectionFeed({ slug }: { slug: string }) {
  const { lorvantaPlus, sectionData, error, ...feed } = useComposeLorvantaPlusDetailData({ slug })
  const { updateHeaderOnScroll } = useCoverHeader(sectionData.length > 0 ? cover : undefined)
  if (sectionData.length === 0) {
    return (
      <BelowHeader>
        <RecordFallback loading={false} error={error} onRetry={feed.refetch} />
      </BelowHeader>
    )
  }
  return (
    <FeedWithShareBar
      {...feed}
      data={sectionData}
      hasCover
      isEndless={false}
      Row={DetailRow}
      Separator={Gap}
      onScroll={updateHeaderOnScroll}
      share={
        lorvantaPlus && {
          type: 'COLLECTION',
          slug: lorvantaPlus.slug,
          title: lorvantaPlus.title ?? '',
          description: lorvantaPlus.description ?? '',
          shareSlug: `lorvanta-plus/${lorvantaPlus.slug}`,
          image: lorvantaPlus.coverMedia?.externalURL || undefined,
        }
      }
    />
  )
}

const Gap = ({ leadingItem, trailingItem }: FeedNeighbours<DetailItem>) =>
  leadingItem.type === 'heading' || trailingItem.type === 'loadmore' ? null : (
    <Separator size="small" />
  )

const withCardTitles = new Set([LorvantaPlusCarouselConfig.SHOW_CARD_TITLE])

function DetailRow({ item, index }: FeedRowProps<DetailItem>) {
  switch (item.type) {
    case 'lrvplus':
      if (item.value === PLACEHOLDER) return <Placeholder width="100%" ratio={[5, 7]} />
      return <Hero collection={item.value} />
    case 'heading':
      return (
        <View padding={20}>
          <Heading size="medium">{item.value}</Heading>
        </View>
      )
    case 'collections-topic':
      return (
        <LorvantaPlusCarouselView
          headerTitle="Lihat lorvantaPLUS terkait"
          collections={item.value.collections}
          loadMore={{ slug: item.value.topic.slug, title: item.value.topic.name ?? '' }}
          configs={withCardTitles}
        />
      )
    case 'failed':
      return <FailedList loading={item.value.loading} />
    case 'loadmore':
      return <FeedEnd state={item.value} label="Tampilkan lebih banyak konten" />
    default:
      return <FeedCard item={item} index={index} />
  }
}

const heroConfig = new Set([
  LrvplusHeroCardConfig.SHOW_DESCRIPTION,
  LrvplusHeroCardConfig.SHOW_SUBSCRIBE_BUTTON,
  LrvplusHeroCardConfig.NOT_PRESSABLE,
])

const Hero = ({ collection }: { collection: Collection }) => (
  <LrvplusHeroCardView
    collection={collection}
    config={heroConfig}
    contentOffset={useHeaderHeight()}
  />
)
