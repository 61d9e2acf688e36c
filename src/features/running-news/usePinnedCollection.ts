import { isNotFound } from '@/core/data/errors'
import type { CollectionCategory } from '@/core/data/schemaTypes'
import { useFindPinnedCollectionQuery } from '@/features/premium/operations/FindPinnedCollectionQuery'

/** The pinned collection of a category. If the server no longer finds one, the cached collection is removed, too. */
export function usePinnedCollection(category: CollectionCategory, { skip = false } = {}) {
  const source = useFindPinnedCollectionQuery({
    variables: { category },
    fetchPolicy: 'cache-and-network',
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
    skip,
    onError(error) {
      if (isNotFound(error)) {
        source.updateQuery(() => ({ FindPinnedCollection: null }))
      }
    },
  })
  return { ...source, collection: source.data?.FindPinnedCollection ?? null }
}
