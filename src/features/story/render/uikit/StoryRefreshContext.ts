import { createContext, use } from 'react'
import { useOnTurningTrue } from '@/shell/useOnTurningTrue'

/** Whether the page is refetching its story. */
export const StoryRefreshContext = createContext(false)

/** Calls `onRefresh` when the page is refreshed, for blocks whose memoized element doesn't change then. */
export function useStoryRefresh(onRefresh: () => void) {
  useOnTurningTrue(use(StoryRefreshContext), onRefresh)
}
