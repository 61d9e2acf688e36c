import { createContext, use } from 'react'
import { useOnTurningTrue } from '@/shell/useOnTurningTrue'

/** Whether the page is loading its story anew. */
export const StoryRefreshContext = createContext(false)

/** Lets a block that is kept from drawing to drawing take part in the refresh of its page. */
export function useStoryRefresh(onRefresh: () => void) {
  useOnTurningTrue(use(StoryRefreshContext), onRefresh)
}
