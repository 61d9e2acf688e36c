import { createContext, use } from 'react'
import { useOnBecomingTrue } from '@/shell/useOnBecomingTrue'

/** Whether the page is refetching its story. */
export const StoryRefreshContext = createContext(false)

/** Calls `onRefresh` when the page is refreshed, for blocks whose memoized element doesn't change then. */
export function useStoryRefresh(onRefresh: () => void) {
  useOnBecomingTrue(use(StoryRefreshContext), onRefresh)
}
