import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls `refetch` when the page starts a refresh. Not on mount: then the query is sent anyway. */
export function useOnRefresh(isRefreshing: boolean | undefined, refetch: () => Promise<unknown>) {
  const wasRefreshing = useRef(isRefreshing)
  // The caller reads a failure from the `error` of its query.
  const refresh = useEffectEvent(() => refetch().catch(() => {}))
  useEffect(() => {
    if (isRefreshing && !wasRefreshing.current) refresh()
    wasRefreshing.current = isRefreshing
  }, [isRefreshing])
}
