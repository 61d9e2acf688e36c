import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { Separator } from '@/uikit2'
import { FailedList } from './FailedList'
import { FeedWithShareBar } from './FeedWithShareBar'
import { LorvantaPlusCarouselConfig, LorvantaPlusCarouselView } from './LorvantaPlusCarouselView'
import { LorvantaPlusTagline } from './LorvantaPlusTagline'
import {
  type CatalogueItem,
  useComposeLorvantaPlusCatalogueData,
} from './useComposeLorvantaPlusCatalogueData'

export default function LorvantaPlusCataloguePage() {
  const { sectionData, ...feed } = useComposeLorvantaPlusCatalogueData()
  return (
    <FeedWithShareBar
      {...feed}
      data={sectionData}
      Row={CatalogueRow}
      Separator={Gap}
      ListHeaderComponent={LorvantaPlusTagline}
      share={
        sectionData.length > 0 && {
          type: 'LORVANTA_PLUS',
          title: 'lorvantaPLUS',
          shareSlug: 'lorvanta-plus',
        }
      }
    />
  )
}

const Gap = () => <Separator size="small" />

const skeleton = new Set([LorvantaPlusCarouselConfig.PLACEHOLDER])

function CatalogueRow({ item }: FeedRowProps<CatalogueItem>) {
  if (item.type === 'failed') return <FailedList {...item.value} />
  if (item.type === 'loadmore') return <FeedEnd state={item.value} />
  if (item.value === PLACEHOLDER) return <LorvantaPlusCarouselView configs={skeleton} />
  const { topic, collections } = item.value
  const title = topic.name ?? ''
  return (
    <LorvantaPlusCarouselView
      collections={collections}
      headerTitle={title}
      loadMore={{ title, slug: topic.slug }}
    />
  )
}
