import { refetchSources } from '@/core/data/refetchSources'
import type { CollectionSimple } from '@/core/data/types'
import { chunk } from '@/document/frame/utils'
import { feedEnd, type LoadMoreItem } from '@/features/home/reimagined/composers/feedItems'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'
import { useCategoryTopic } from '../../useCategoryTopic'
import { SELECTION, useCollections, useTopicCollections } from '../lists/premiumLists'
import { addPositions } from './sectionItems'

/** A row of the grid has two collections. */
export type CategoryItem =
  SectionItem<'lrvplus', CollectionSimple[] | typeof PLACEHOLDER> | LoadMoreItem

export function useComposeLorvantaPlusCategoryData({ slug }: { slug: string }) {
  const isSelection = slug === SELECTION.slug
  const lookup = useCategoryTopic(isSelection ? '' : slug)
  const { topic } = lookup
  const selection = useCollections({ type: 'PREMIUM', skip: !isSelection })
  const topicCollections = useTopicCollections(topic?.id)
  const list = isSelection ? selection : topicCollections
  const hasList = isSelection || Boolean(topic)
  const loading = lookup.loading || list.loading

  const compose = (): CategoryItem[] => {
    if (list.edges.length === 0) return loading ? skeletons : []
    const rows = chunk(list.edges, 2).map(value => ({ type: 'lrvplus' as const, value }))
    return addPositions([...rows, ...feedEnd(list)])
  }
  return {
    topic,
    sectionData: compose(),
    loading,
    hasFailed: list.hasFailed,
    /** The query for the category, if the category wasn't found or failed to load. Otherwise undefined. */
    lookup: hasList || loading ? undefined : lookup,
    fetchMore: list.fetchMore,
    refetch: () => loading || refetchSources(hasList ? list : lookup),
  }
}

const skeletons = addPositions(
  Array.from({ length: 5 }, () => ({ type: 'lrvplus', value: PLACEHOLDER }) as const),
)
