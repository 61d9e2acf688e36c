import { refetchSources } from '@/core/data/refetchSources'
import type { LoadMoreItem } from '@/features/home/reimagined/composers/feedItems'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { useCatalogue } from '../lists/premiumLists'
import { loadMoreRow, numbered, type ShelfItem } from './sectionItems'

export type CatalogueItem = ShelfItem | LoadMoreItem

export function useComposeLorvantaPlusCatalogueData() {
  const { selection, topics, shelves, isWaiting, loading } = useCatalogue()
  const compose = (): CatalogueItem[] => {
    if (isWaiting) return skeletons
    if (topics.hasFailed || shelves.length === 0) return []
    const rows = shelves.map(value => ({ type: 'collections-topic' as const, value }))
    return numbered([...rows, loadMoreRow(topics)])
  }
  return {
    sectionData: compose(),
    loading,
    hasFailed: topics.hasFailed,
    fetchMore: topics.fetchMore,
    refetch: () => loading || refetchSources(selection, topics),
  }
}

const skeletons = numbered(
  Array.from({ length: 5 }, () => ({ type: 'collections-topic', value: PLACEHOLDER }) as const),
)
