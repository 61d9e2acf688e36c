import { isNotFound } from '@/core/data/errors'
import type { CollectionSimple } from '@/core/data/types'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'

export type ThreadOrder = 'PUBLISHED_AT_DESC' | 'PUBLISHED_AT_ASC'

/** The thread of a page. One that the server no longer knows is gone, whatever the cache holds. */
export function useThread(slug: string) {
  const { data, loading, error, refetch } = useFindCollectionBySlugQuery({
    variables: { slug },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const collection = isNotFound(error) ? undefined : (data?.FindCollectionBySlug ?? undefined)
  return { collection, loading, error, refetch }
}

/** What a thread's events say about it. */
export const describeThread = (collection?: Pick<CollectionSimple, 'id' | 'isPinned'>) => ({
  source: collection?.id ?? '',
  pin_collection: collection?.isPinned ? 'yes' : 'no',
})
