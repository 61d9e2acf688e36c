/*
 * Finds the pinned collection first and then queries three of its entries by its slug, so the
 * second request waits for the first.
 */
import { refetchSources } from '@/core/data/refetchSources'
import { CollectionCategory } from '@/core/data/schemaTypes'
import { useFindContentFeedByCollectionSlugQuery } from '@/features/running-news/operations/FindContentFeedByCollectionSlugQuery'
import { usePinnedCollection } from '@/features/running-news/usePinnedCollection'

/** The pinned breaking-news collection with its newest entries. */
export function useHomeRunningNews() {
  const pinned = usePinnedCollection(CollectionCategory.RUNNING_NEWS)
  const { collection } = pinned
  const entries = useFindContentFeedByCollectionSlugQuery({
    variables: { collectionSlug: collection?.slug ?? '', cursor: '1', cursorType: 'PAGE', size: 3 },
    fetchPolicy: 'cache-and-network',
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
    skip: !collection,
  })
  const feed = entries.data?.FindContentFeedByCollectionSlug?.edges ?? []
  // Null both without a collection and with a collection that has no entries, so a caller never
  // gets a heading without contents.
  return {
    data: collection && feed.length > 0 ? { collection, feed } : null,
    loading: pinned.loading || entries.loading,
    // Without a collection there is no slug to query, so only the lookup is repeated.
    refetch: () => refetchSources(pinned, collection && entries),
  }
}
