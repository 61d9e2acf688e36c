import { createContext, use } from 'react'
import { useOnBecomingTrue } from '@/shell/useOnBecomingTrue'

/** Whether the page is refetching its story. */
export const StoryRefreshContext = createContext(false)

/** Calls `onRefresh` when the page refetches its story. Blocks get no new props then, because their rows are cached. */
export function useStoryRefresh(onRefresh: () => void) {
  useOnBecomingTrue(use(StoryRefreshContext), onRefresh)
}
