import { usePagedList } from '@/core/data/paging/usePagedList'
import type { CollectionSimple, Topic } from '@/core/data/types'
import { useFindAllCollectionsQuery } from '../../operations/FindAllCollectionsQuery'
import { useFindAllCollectionTopicsQuery } from '../../operations/FindAllCollectionTopicsQuery'
import { useSearchAllCollectionsQuery } from '../../operations/SearchAllCollectionsQuery'

/** The editors' selection is shown like a topic, but the server has no such topic. */
export const SELECTION = { id: 'selected', name: 'Konten Pilihan', slug: 'pilihan' }

export interface CollectionRow {
  topic: Pick<Topic, 'id' | 'name' | 'slug'>
  collections: readonly CollectionSimple[]
}

const ROW_SIZE = 5
const GRID_PAGE_SIZE = 10

const firstPage = (size: number) => ({ cursor: '1', cursorType: 'PAGE', size }) as const
const newestFirst = { sortType: 'LAST_STORY_ADDED_AT_DESC' } as const

/** A catalogue isn't read from the cache, because it could contain collections that are no longer offered. */
const uncachedOptions = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  context: { persistedQuery: true },
} as const

export const collectionRowVariables = (size: number) => ({
  ...firstPage(size),
  collectionCursorOption: firstPage(ROW_SIZE),
})

export const toCollectionRows = (
  edges: readonly {
    topic: CollectionRow['topic'] | null
    collections: CollectionRow['collections'] | null
  }[] = [],
): CollectionRow[] =>
  edges.flatMap(({ topic, collections }) =>
    topic ? [{ topic, collections: collections ?? [] }] : [],
  )

const toFullRows = (edges: Parameters<typeof toCollectionRows>[0]) =>
  toCollectionRows(edges).filter(({ collections }) => collections.length >= ROW_SIZE)

/**
 * The rows of the catalogue in both interfaces: the editors' selection, and then each topic with enough collections
 * to fill a row.
 */
export function useCatalogue({ cacheTtl }: { cacheTtl?: number } = {}) {
  const selection = useCollections({ type: 'PREMIUM', size: ROW_SIZE })
  const topics = usePagedList(
    useFindAllCollectionTopicsQuery({
      ...uncachedOptions,
      context: { ...uncachedOptions.context, ...(cacheTtl && { cacheTtl }) },
      variables: collectionRowVariables(5),
    }),
    'FindAllCollectionTopics',
    { isShown: edge => toFullRows([edge]).length > 0 },
  )
  const topicRows = toFullRows(topics.edges)
  const isFirstLoading = [selection, topics].some(
    list => list.loading && !list.cursorInfo && !list.hasFailed,
  )
  return {
    selection,
    topics,
    topicRows,
    collectionRows: [
      ...(selection.edges.length > 0 ? [{ topic: SELECTION, collections: selection.edges }] : []),
      ...topicRows,
    ],
    isFirstLoading,
    loading: selection.loading || topics.loading,
  }
}

interface CollectionsOptions {
  type: 'PREMIUM' | 'PAID'
  size?: number
  skip?: boolean
}

export function useCollections({ type, size = GRID_PAGE_SIZE, skip }: CollectionsOptions) {
  const variables = { ...firstPage(size), ...newestFirst, type }
  return usePagedList(
    useFindAllCollectionsQuery({ ...uncachedOptions, variables, skip }),
    'FindAllCollections',
  )
}

/** Sends no query until `topicID` is set. */
export function useTopicCollections(topicID: string | undefined) {
  const variables = { ...firstPage(GRID_PAGE_SIZE), ...newestFirst, query: '', topicID }
  return usePagedList(
    useSearchAllCollectionsQuery({ ...uncachedOptions, variables, skip: !topicID }),
    'SearchAllCollections',
  )
}
