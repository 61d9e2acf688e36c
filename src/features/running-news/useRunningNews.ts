import { use, useEffect } from 'react'
import { CollectionCategory } from '@/core/data/schemaTypes'
import { useFindCollectionBySlugQuery } from '@/features/premium/operations/FindCollectionBySlugQuery'
import { MenuIconContext } from '@/navigation/MenuIconContext'
import { usePinnedCollection } from './usePinnedCollection'

interface CollectedStory {
  collection?: { slug?: string | null; category?: string | null } | null
}

/** The breaking-news collection with this slug, or the one that the story belongs to, or else the pinned one. */
export function useRunningNews(story?: CollectedStory | null, slug?: string) {
  const hasOwn = Boolean(slug) || story?.collection?.category === CollectionCategory.RUNNING_NEWS
  const ownCollection = useFindCollectionBySlugQuery({
    variables: { slug: slug ?? story?.collection?.slug ?? '' },
    fetchPolicy: 'cache-and-network',
    skip: !hasOwn,
  })
  const pinned = usePinnedCollection(CollectionCategory.RUNNING_NEWS, { skip: hasOwn })
  useMenuBadge(pinned.data && Boolean(pinned.collection))

  const { loading, refetch, updateQuery } = hasOwn ? ownCollection : pinned
  const collection = hasOwn ? ownCollection.data?.FindCollectionBySlug : pinned.collection
  /** There has been no response yet, so there may or may not be a collection. */
  const isFirstLoading = loading && !(hasOwn ? ownCollection.data : pinned.data)
  return { collection, loading, isFirstLoading, refetch, updateQuery }
}

/** Shows a badge on the menu's tab while there is pinned breaking news. */
export function useMenuBadge(isAnyPinned: boolean | undefined) {
  const { setAnyPinnedBreakingNews } = use(MenuIconContext)
  // biome-ignore lint/correctness/useExhaustiveDependencies: called once for each new value
  useEffect(() => {
    if (isAnyPinned !== undefined) setAnyPinnedBreakingNews(isAnyPinned)
  }, [isAnyPinned])
}
