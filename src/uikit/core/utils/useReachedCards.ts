import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useWindowSize } from '@/platform/window'

/** How many cards of a row have come into view so far, with the way from one card to the next. */
export function useReachedCards(distance: number) {
  const { width } = useWindowSize()
  const [passed, setPassed] = useState(0)
  return {
    reached: passed + Math.ceil(width / distance),
    followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const count = Math.ceil(nativeEvent.contentOffset.x / distance)
      setPassed(before => Math.max(before, count))
    },
  }
}
