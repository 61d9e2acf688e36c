import { useEffect, useEffectEvent, useRef } from 'react'

/** Refetches when the page begins to refresh. What mounts during a refresh is being fetched anyway. */
export function useOnRefresh(isRefreshing: boolean | undefined, refetch: () => Promise<unknown>) {
  const wasRefreshing = useRef(isRefreshing)
  // The query's own result tells of a failure.
  const refresh = useEffectEvent(() => refetch().catch(() => {}))
  useEffect(() => {
    if (isRefreshing && !wasRefreshing.current) refresh()
    wasRefreshing.current = isRefreshing
  }, [isRefreshing])
}
