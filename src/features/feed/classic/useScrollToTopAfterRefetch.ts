import { type RefObject, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useOnBecomingTrue } from '@/shell/useOnBecomingTrue'
import type { ScrollableList } from '../FeedList'

/**
 * In points. If the offset grows by more than this, the reader has scrolled down. FlashList also changes the offset,
 * but by less, when rows above are higher than it had estimated.
 */
const TOLERANCE = 200

/**
 * For a page that scrolls to the top of a list while it is refetched. FlashList keeps the visible row in place when new
 * ones are inserted above it, which stops an animated scroll and undoes an immediate one. So after
 * `setScrollsToTop(true)` this scrolls again when `loading` ends, unless the reader has scrolled down in the meantime.
 *
 * `onLoadingEnd` is called when `loading` ends. Its argument is false if the reader has scrolled down. It returns true if
 * it starts another refetch. When that ends, this scrolls again.
 */
export function useScrollToTopAfterRefetch(
  list: RefObject<ScrollableList | null>,
  loading: boolean,
  onLoadingEnd = (_scrollsToTop: boolean) => false,
) {
  const scrollsToTop = useRef(false)
  const smallestOffset = useRef(0)
  useOnBecomingTrue(!loading, () => {
    if (scrollsToTop.current) list.current?.scrollToIndex({ index: 0, animated: false })
    scrollsToTop.current = onLoadingEnd(scrollsToTop.current)
  })
  return {
    setScrollsToTop(next: boolean) {
      scrollsToTop.current = next
      smallestOffset.current = Number.POSITIVE_INFINITY
    },
    /** Call this in the list's `onScroll`. */
    handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset
      smallestOffset.current = Math.min(smallestOffset.current, y)
      if (loading && y > smallestOffset.current + TOLERANCE) scrollsToTop.current = false
    },
  }
}
