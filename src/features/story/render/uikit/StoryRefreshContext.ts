import { createContext, use, useEffect, useEffectEvent, useRef } from 'react'

/** Whether the page is loading its story anew. */
export const StoryRefreshContext = createContext(false)

/** Lets a block that is kept from drawing to drawing take part in the refresh of its page. */
export function useStoryRefresh(onRefresh: () => void) {
  const isRefreshing = use(StoryRefreshContext)
  const wasRefreshing = useRef(isRefreshing)
  const refresh = useEffectEvent(onRefresh)
  useEffect(() => {
    if (isRefreshing && !wasRefreshing.current) refresh()
    wasRefreshing.current = isRefreshing
  }, [isRefreshing])
}
