import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface Options {
  /** The bar is hidden or shown if the scroll offset changes by more than this from one scroll event to the next. */
  hideThreshold?: number
  /** How far the hidden bar is moved down. */
  hiddenTranslation?: number
  animationDuration?: number
  /** Up to this scroll offset the bar is always visible. */
  snapTopThreshold?: number
}

/** In milliseconds. A hidden bar returns this long after the last scroll event. */
const IDLE_TIME = 400

/** Hides a `StickyBottomView` while the reader scrolls down. */
export function useAutoHideBottomView({
  hideThreshold = 10,
  hiddenTranslation = 200,
  animationDuration = 250,
  snapTopThreshold = 200,
}: Options = {}) {
  const translateY = useSharedValue(0)
  const opacity = useSharedValue(1)
  const scroll = useRef({ offset: 0, isVisible: true, timer: undefined as Timer | undefined })
  useEffect(() => () => clearTimeout(scroll.current.timer), [])

  const show = (isVisible: boolean) => {
    if (scroll.current.isVisible === isVisible) return
    scroll.current.isVisible = isVisible
    const timing = { duration: animationDuration }
    translateY.set(withTiming(isVisible ? 0 : hiddenTranslation, timing))
    opacity.set(withTiming(isVisible ? 1 : 0, timing))
  }

  const handleAutoHideScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset
    const step = y - scroll.current.offset
    if (y <= snapTopThreshold || step < -hideThreshold) show(true)
    else if (step > hideThreshold) show(false)
    scroll.current.offset = y
    clearTimeout(scroll.current.timer)
    scroll.current.timer = setTimeout(() => show(true), IDLE_TIME)
  }

  const autoHideToBottomStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: translateY.get() }],
  }))

  return { handleAutoHideScroll, autoHideToBottomStyle }
}

type Timer = ReturnType<typeof setTimeout>
