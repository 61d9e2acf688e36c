import { useEffect, useEffectEvent, useState } from 'react'
import type { PagedList } from './usePagedList'

/**
 * Shows the list of the last visit, for a query that asks the cache first, and renews it at its length. A
 * new first page alone would throw back whoever has scrolled beyond it already, here or on a page below.
 */
export function useRenewedVisit({ edges, renew }: Pick<PagedList<unknown>, 'edges' | 'renew'>) {
  const [wasKnown] = useState(edges.length > 0)
  const begin = useEffectEvent(renew)
  useEffect(() => {
    if (wasKnown) begin()
  }, [wasKnown])
}
