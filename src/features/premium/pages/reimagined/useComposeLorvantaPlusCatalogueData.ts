import { refetchSources } from '@/core/data/refetchSources'
import { feedEnd, type LoadMoreItem } from '@/features/home/reimagined/composers/feedItems'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { useCatalogue } from '../lists/premiumLists'
import { addPositions, type CollectionRowItem, type FailedItem } from './sectionItems'

export type CatalogueItem = CollectionRowItem | FailedItem | LoadMoreItem

export function useComposeLorvantaPlusCatalogueData() {
  const { selection, topics, collectionRows, isFirstLoading, loading } = useCatalogue()
  const compose = (): CatalogueItem[] => {
    if (isFirstLoading) return skeletons
    if (collectionRows.length === 0) return []
    const failed = (list: { loading: boolean; hasFailed: boolean }) =>
      list.hasFailed ? [{ type: 'failed' as const, value: { loading: list.loading } }] : []
    return addPositions([
      ...failed(selection),
      ...collectionRows.map(value => ({ type: 'collections-topic' as const, value })),
      ...(topics.hasFailed ? failed(topics) : feedEnd(topics)),
    ])
  }
  return {
    sectionData: compose(),
    loading,
    hasFailed: selection.hasFailed || topics.hasFailed,
    fetchMore: topics.fetchMore,
    refetch: () => loading || refetchSources(selection, topics),
  }
}

const skeletons = addPositions(
  Array.from({ length: 5 }, () => ({ type: 'collections-topic', value: PLACEHOLDER }) as const),
)
