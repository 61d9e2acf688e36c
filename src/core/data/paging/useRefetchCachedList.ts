import { useEffect, useEffectEvent, useState } from 'react'
import type { PagedList } from './usePagedList'

/**
 * Refetches a list that was in the cache when the screen mounted (its query must be `cache-first`), at its full length.
 * A new first page alone would shorten the list, and the reader would lose the scroll position, also on a screen below
 * that shows the same list.
 *
 * A page with several lists passes a key of the visible list as `shown`, so that each list is refetched when it is
 * opened. While the list's query is skipped, `shown` is null.
 */
export function useRefetchCachedList(
  { hasResponse, refetchAllPages }: Pick<PagedList<unknown>, 'hasResponse' | 'refetchAllPages'>,
  shown: string | null = '',
) {
  const wasCached = shown !== null && hasResponse
  const [opened, setOpened] = useState({ shown, wasCached })
  if (opened.shown !== shown) setOpened({ shown, wasCached })
  const refetchList = useEffectEvent(refetchAllPages)
  useEffect(() => {
    if (opened.wasCached) refetchList()
  }, [opened])
}
