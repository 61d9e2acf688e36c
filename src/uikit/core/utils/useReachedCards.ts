import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useWindowSize } from '@/platform/window'

/**
 * Counts the cards of a horizontal list that have come into view so far. The list has to call the returned `onScroll`.
 * `distance` is a card's width plus the gap to the next card.
 */
export function useReachedCards(distance: number) {
  const { width } = useWindowSize()
  const [passed, setPassed] = useState(0)
  return {
    reachedCount: passed + Math.ceil(width / distance),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const count = Math.ceil(nativeEvent.contentOffset.x / distance)
      setPassed(before => Math.max(before, count))
    },
  }
}
