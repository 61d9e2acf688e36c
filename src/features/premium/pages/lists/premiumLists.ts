import { usePagedList } from '@/core/data/paging/usePagedList'
import type { CollectionSimple, Topic } from '@/core/data/types'
import { useFindAllCollectionsQuery } from '../../operations/FindAllCollectionsQuery'
import { useFindAllCollectionTopicsQuery } from '../../operations/FindAllCollectionTopicsQuery'
import { useSearchAllCollectionsQuery } from '../../operations/SearchAllCollectionsQuery'

/** The editors' selection is shown like a topic, but the server has no such topic. */
export const SELECTION = { id: 'selected', name: 'Konten Pilihan', slug: 'pilihan' }

export interface Shelf {
  topic: Pick<Topic, 'id' | 'name' | 'slug'>
  collections: readonly CollectionSimple[]
}

const SHELF_SIZE = 5
const GRID_PAGE_SIZE = 10

const firstPage = (size: number) => ({ cursor: '1', cursorType: 'PAGE', size }) as const
const newestFirst = { sortType: 'LAST_STORY_ADDED_AT_DESC' } as const

/** A catalogue isn't read from the cache, because it could contain collections that are no longer offered. */
const fresh = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  context: { persistedQuery: true },
} as const

export const shelfVariables = (size: number) => ({
  ...firstPage(size),
  collectionCursorOption: firstPage(SHELF_SIZE),
})

export const toShelves = (
  edges: readonly { topic: Shelf['topic'] | null; collections: Shelf['collections'] | null }[] = [],
): Shelf[] =>
  edges.flatMap(({ topic, collections }) =>
    topic ? [{ topic, collections: collections ?? [] }] : [],
  )

const toFullShelves = (edges: Parameters<typeof toShelves>[0]) =>
  toShelves(edges).filter(({ collections }) => collections.length >= SHELF_SIZE)

/**
 * The shelves of the catalogue in both interfaces: the editors' selection, and then each topic with enough collections
 * to fill a shelf.
 */
export function useCatalogue({ cacheTtl }: { cacheTtl?: number } = {}) {
  const selection = useCollections({ type: 'PREMIUM', size: SHELF_SIZE })
  const topics = usePagedList(
    useFindAllCollectionTopicsQuery({
      ...fresh,
      context: { ...fresh.context, ...(cacheTtl && { cacheTtl }) },
      variables: shelfVariables(5),
    }),
    'FindAllCollectionTopics',
    { isShown: edge => toFullShelves([edge]).length > 0 },
  )
  const topicShelves = toFullShelves(topics.edges)
  const isWaiting = [selection, topics].some(
    list => list.loading && !list.cursorInfo && !list.hasFailed,
  )
  return {
    selection,
    topics,
    topicShelves,
    shelves: [
      ...(selection.edges.length > 0 ? [{ topic: SELECTION, collections: selection.edges }] : []),
      ...topicShelves,
    ],
    isWaiting,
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
    useFindAllCollectionsQuery({ ...fresh, variables, skip }),
    'FindAllCollections',
  )
}

/** Sends no query until `topicID` is set. */
export function useTopicCollections(topicID: string | undefined) {
  const variables = { ...firstPage(GRID_PAGE_SIZE), ...newestFirst, query: '', topicID }
  return usePagedList(
    useSearchAllCollectionsQuery({ ...fresh, variables, skip: !topicID }),
    'SearchAllCollections',
  )
}
