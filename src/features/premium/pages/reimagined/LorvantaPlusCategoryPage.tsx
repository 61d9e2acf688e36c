import { FeedEnd } from '@/features/home/reimagined/list/FeedEnd'
import type { FeedRowProps } from '@/features/home/reimagined/list/FeedRow'
import { BelowHeader } from '@/navigation/BelowHeader'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { View } from '@/uikit2'
import { LorvantaPlusCardView } from '../../reimagined/LorvantaPlusCardView'
import { SELECTION } from '../lists/premiumLists'
import { FeedWithShareBar } from './FeedWithShareBar'
import { withTitle } from './LorvantaPlusCarouselView'
import { LorvantaPlusTagline } from './LorvantaPlusTagline'
import {
  type CategoryItem,
  useComposeLorvantaPlusCategoryData,
} from './useComposeLorvantaPlusCategoryData'

/** The page with the premium collections of a topic, or with the editors' selection. */
export default function LorvantaPlusCategoryPage() {
  const { slug } = useRouteParams<'LorvantaPlusCategory'>()
  const { topic, sectionData, lookup, ...feed } = useComposeLorvantaPlusCategoryData({ slug })
  if (lookup) {
    return (
      <BelowHeader>
        <RecordFallback {...lookup} onRetry={feed.refetch} />
      </BelowHeader>
    )
  }
  return (
    <FeedWithShareBar
      {...feed}
      data={sectionData}
      hasSearch={false}
      Row={CategoryRow}
      ListHeaderComponent={feed.hasFailed ? undefined : LorvantaPlusTagline}
      share={
        !feed.hasFailed && {
          type: 'LORVANTA_PLUS',
          title: topic?.name ?? SELECTION.name,
          shareSlug: `lorvanta-plus/kategori/${slug}`,
        }
      }
    />
  )
}

function CategoryRow({ item: { type, value } }: FeedRowProps<CategoryItem>) {
  if (type === 'loadmore') return <FeedEnd state={value} />
  const pair = value === PLACEHOLDER ? undefined : value
  return (
    <View flexDirection="row" flexGap={20} paddingX={20} paddingBottom={20}>
      {[0, 1].map(column => (
        <View key={column} flex={1}>
          {column < (pair?.length ?? 2) && (
            <LorvantaPlusCardView collection={pair?.[column]} configs={withTitle} />
          )}
        </View>
      ))}
    </View>
  )
}
