import { useEffect, useEffectEvent, useState } from 'react'
import type { PagedList } from './usePagedList'

/**
 * Shows the list of the last visit, for a query that asks the cache first, and renews it at its length. A
 * new first page alone would throw back whoever has scrolled beyond it already, here or on a page below.
 * A page with several lists names the one that it shows, and none while it asks for none.
 */
export function useRenewedVisit(
  { isAnswered, renew }: Pick<PagedList<unknown>, 'isAnswered' | 'renew'>,
  shown: string | null = '',
) {
  const isKnown = shown !== null && isAnswered
  const [visit, setVisit] = useState({ shown, isKnown })
  if (visit.shown !== shown) setVisit({ shown, isKnown })
  const renewKnown = useEffectEvent(renew)
  useEffect(() => {
    if (visit.isKnown) renewKnown()
  }, [visit])
}
