import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRefetchCachedList } from '@/core/data/paging/useRefetchCachedList'
import { refetchSources } from '@/core/data/refetchSources'
import type { Collection } from '@/core/data/types'
import {
  type FeedCardItem,
  type FeedObject,
  feedCardRow,
  feedEnd,
  type LoadMoreItem,
} from '@/features/home/reimagined/composers/feedItems'
import { useFindContentFeedByCollectionSlugQuery } from '@/features/running-news/operations/FindContentFeedByCollectionSlugQuery'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import { useFindAllCollectionTopicsQuery } from '../../operations/FindAllCollectionTopicsQuery'
import { useFindCollectionBySlugQuery } from '../../operations/FindCollectionBySlugQuery'
import { type CollectionRow, collectionRowVariables, toCollectionRows } from '../lists/premiumLists'
import { addPositions, type FailedItem } from './sectionItems'

export type DetailItem =
  | SectionItem<'lrvplus', Collection | typeof PLACEHOLDER>
  | SectionItem<'heading', string>
  | SectionItem<'collections-topic', CollectionRow>
  | FailedItem
  | FeedCardItem
  | LoadMoreItem

const rowOf = (object: FeedObject | null) =>
  feedCardRow(object).filter(({ type }) => type !== 'video')

export function useComposeLorvantaPlusDetailData({ slug }: { slug: string }) {
  const lookup = useFindCollectionBySlugQuery({
    variables: { slug },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const lorvantaPlus = lookup.data?.FindCollectionBySlug
  const feed = usePagedList(
    useFindContentFeedByCollectionSlugQuery({
      variables: {
        collectionSlug: slug,
        cursorType: 'PAGE',
        size: 5,
        sortType: 'PUBLISHED_AT_DESC',
      },
      notifyOnNetworkStatusChange: true,
    }),
    'FindContentFeedByCollectionSlug',
    { isShown: ({ object }) => rowOf(object).length > 0 },
  )
  useRefetchCachedList(feed)
  const topicIDs = lorvantaPlus?.topics?.map(({ id }) => id) ?? []
  const related = useFindAllCollectionTopicsQuery({
    variables: { ...collectionRowVariables(1), filter: { topicIDs } },
    skip: !lorvantaPlus,
  })
  const loading = lookup.loading || feed.loading

  const compose = (): DetailItem[] => {
    if (!lorvantaPlus) return lookup.loading ? skeletons : []
    const [relatedRow] = toCollectionRows(related.data?.FindAllCollectionTopics?.edges)
    const cards = feed.edges.flatMap(({ object }, index) =>
      rowOf(object).map(row => ({
        ...row,
        position: { cardPosition: 3, objectPosition: index + 1 },
      })),
    )
    const end = feed.hasFailed
      ? [{ type: 'failed' as const, value: { loading } }]
      : feedEnd(feed, false)
    return [
      { type: 'lrvplus', value: lorvantaPlus, position: { cardPosition: 1 } },
      { type: 'heading', value: 'Lihat konten pada koleksi ini', position: { cardPosition: 2 } },
      ...cards,
      ...end.map(row => ({ ...row, position: null })),
      ...(relatedRow ? composeRelatedRows(relatedRow) : []),
    ]
  }
  return {
    lorvantaPlus,
    sectionData: compose(),
    /** The error of the query for the collection itself. */
    error: lookup.error,
    loading,
    fetchMore: feed.fetchMore,
    // Only the queries that aren't loading: the collection can fail while its stories are still loading.
    refetch: () => refetchSources(!lookup.loading && lookup, !feed.loading && feed),
  }
}

const composeRelatedRows = (row: CollectionRow): DetailItem[] => [
  { type: 'collections-topic', value: row, position: { cardPosition: 4 } },
  { type: 'loadmore', value: 'finished', position: null },
]

const story = { type: 'story', value: PLACEHOLDER } as const
const skeletons = addPositions([
  { type: 'lrvplus', value: PLACEHOLDER } as const,
  story,
  story,
  story,
])
