import { isNotFound } from '@/core/data/errors'
import type { CollectionSimple } from '@/core/data/types'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'

export type ThreadOrder = 'PUBLISHED_AT_DESC' | 'PUBLISHED_AT_ASC'

/**
 * Fetches the thread of a page. If the server doesn't find it any more, this returns no thread, even if the cache still
 * has it.
 */
export function useThread(slug: string) {
  const { data, loading, error, refetch } = useFindCollectionBySlugQuery({
    variables: { slug },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  })
  const collection = isNotFound(error) ? undefined : (data?.FindCollectionBySlug ?? undefined)
  return { collection, loading, error, refetch }
}

/** The properties of a thread for tracking events. */
export const getThreadTrackingContext = (
  collection?: Pick<CollectionSimple, 'id' | 'isPinned'>,
) => ({
  source: collection?.id ?? '',
  pin_collection: collection?.isPinned ? 'yes' : 'no',
})
