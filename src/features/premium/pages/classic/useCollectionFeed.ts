import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRefetchCachedList } from '@/core/data/paging/useRefetchCachedList'
import { refetchSources } from '@/core/data/refetchSources'
import type { Collection } from '@/core/data/types'
import { useFindContentFeedByCollectionSlugQuery } from '@/features/running-news/operations/FindContentFeedByCollectionSlugQuery'

export const NEWEST = 'PINNED_AND_PUBLISHED_AT_DESC'
export const OLDEST = 'PINNED_AND_PUBLISHED_AT_ASC'
export type SortType = typeof NEWEST | typeof OLDEST

export type CollectionFeed = ReturnType<typeof useCollectionFeed>

/** The stories of a collection, in the selected order. The pinned one is the first. */
export function useCollectionFeed(collectionSlug: string, collection?: Collection | null) {
  const [selectedOption, setSelectedOption] = useState<SortType>(NEWEST)
  const [hasSorted, setHasSorted] = useState(false)
  const list = usePagedList(
    useFindContentFeedByCollectionSlugQuery({
      variables: { collectionSlug, cursorType: 'PAGE', size: 10, sortType: selectedOption },
      // After a change of the order the list starts at its first page, even if more pages of it are cached.
      fetchPolicy: hasSorted ? 'network-only' : 'cache-first',
      context: { persistedQuery: true },
      notifyOnNetworkStatusChange: true,
    }),
    'FindContentFeedByCollectionSlug',
    { isShown: ({ object }) => object?.__typename === 'Story' },
  )
  useRefetchCachedList(list)

  // If the collection came from the cache, the refetched one can have another pinned story. Then the list is refetched,
  // too.
  const pin = collection?.pinnedStoryID
  const lastPin = useRef(pin)
  const reload = useEffectEvent(() => refetchSources(list))
  useEffect(() => {
    if (lastPin.current !== undefined && lastPin.current !== pin) reload()
    lastPin.current = pin
  }, [pin])

  return {
    ...list,
    stories: list.edges.flatMap(({ object }) => (object?.__typename === 'Story' ? [object] : [])),
    selectedOption,
    sort(sortType: SortType) {
      setSelectedOption(sortType)
      setHasSorted(true)
    },
  }
}
