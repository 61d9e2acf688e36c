import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

type ScrollEvent = Parameters<NonNullable<ScrollViewProps['onScroll']>>[0]

/**
 * How far the list may have scrolled, in points, since the last `onScroll`. Beyond it FlashList renders new rows at once:
 * a transition would be too late for fast scrolling, which would then show blank parts.
 */
const MAX_LAG = 150

/**
 * In milliseconds. The last scroll event is sent again after this time, because FlashList ignores scroll events for
 * 100 ms after it has corrected the offset for rows that were inserted above.
 */
const REPEAT_AFTER = 150

/** The `drawDistance` of every list in this view. On a phone FlashList's default is half as large. */
export const DRAW_DISTANCE = 500

/**
 * Calls `onScroll` in a transition, so that taps are handled while FlashList renders new rows. The next call waits
 * until these rows are committed. Without the wait, FlashList's re-render after it has measured them would also include
 * the rows for all later scroll events, and block taps for too long.
 */
export function ThrottledScrollView({ onScroll, ...props }: ScrollViewProps) {
  const list = useRef({
    offset: 0,
    isRendering: false,
    next: undefined as ScrollEvent | undefined,
    repetition: undefined as ReturnType<typeof setTimeout> | undefined,
  })
  const [committed, setCommitted] = useState<ScrollEvent>()

  function report(event: ScrollEvent) {
    list.current.offset = event.nativeEvent.contentOffset.y
    list.current.next = undefined
    onScroll?.(event)
  }

  function reportInTransition(event: ScrollEvent) {
    list.current.isRendering = true
    startTransition(() => {
      report(event)
      setCommitted(event)
    })
  }

  const reportNext = useEffectEvent(() => {
    const { current } = list
    current.isRendering = false
    if (current.next) reportInTransition(current.next)
  })
  useEffect(() => {
    if (!committed) return
    // After FlashList's second render, which moves the rows that it has just measured.
    const timer = setTimeout(() => reportNext())
    return () => clearTimeout(timer)
  }, [committed])

  useEffect(() => {
    const { current } = list
    return () => clearTimeout(current.repetition)
  }, [])

  function handleScroll(event: ScrollEvent) {
    const { current } = list
    // React Native clears an event as soon as it has been handled.
    const latest = { ...event }
    const lag = Math.abs(event.nativeEvent.contentOffset.y - current.offset)
    if (lag > MAX_LAG) report(latest)
    else if (current.isRendering) current.next = latest
    else reportInTransition(latest)
    // The last event always reaches FlashList, even if the transition is suspended.
    clearTimeout(current.repetition)
    current.repetition = setTimeout(() => startTransition(() => report(latest)), REPEAT_AFTER)
  }

  return <ScrollView {...props} onScroll={handleScroll} />
}
