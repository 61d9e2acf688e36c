import { type RefObject, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useOnTurningTrue } from '@/shell/useOnTurningTrue'
import type { ScrollableList } from '../FeedList'

/** Points. More than a list moves by itself when rows above turn out to be higher than it thought. */
const TURN = 200

/**
 * Lets a page say that its reader is on the way to the top of a list that is being renewed. The list holds on
 * to the row in view while the newest ones come in above it: that stops a glide, and undoes a mere change of
 * its offset. Whoever scrolls down again in the meantime stays there. `renew` hears of the end of the loading,
 * and tells whether the renewal begins only then.
 */
export function useBoundForTop(
  list: RefObject<ScrollableList | null>,
  loading: boolean,
  renew = (_isBound: boolean) => false,
) {
  const isBound = useRef(false)
  const highest = useRef(0)
  useOnTurningTrue(!loading, () => {
    if (isBound.current) list.current?.scrollToIndex({ index: 0, animated: false })
    isBound.current = renew(isBound.current)
  })
  return {
    setBoundForTop(next: boolean) {
      isBound.current = next
      highest.current = Number.POSITIVE_INFINITY
    },
    /** Takes every scroll event of the list. */
    followReader({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset
      highest.current = Math.min(highest.current, y)
      if (loading && y > highest.current + TURN) isBound.current = false
    },
  }
}
