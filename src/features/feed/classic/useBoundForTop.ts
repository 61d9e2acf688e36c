import { type RefObject, useRef } from 'react'
import { useOnTurningTrue } from '@/shell/useOnTurningTrue'
import type { ScrollableList } from '../FeedList'

/**
 * Lets a page say that its reader is on the way to the top of a list that is being renewed. The list holds on
 * to the row in view while the newest ones come in above it: that stops a glide, and undoes a mere change of
 * its offset.
 */
export function useBoundForTop(list: RefObject<ScrollableList | null>, loading: boolean) {
  const isBound = useRef(false)
  useOnTurningTrue(!loading, () => {
    if (isBound.current) list.current?.scrollToIndex({ index: 0, animated: false })
    isBound.current = false
  })
  return (next: boolean) => {
    isBound.current = next
  }
}
