import { useIsFocused } from '@react-navigation/native'
import { useCardAnimation } from '@react-navigation/stack'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { FloatingSearchBar } from '@/features/search/reimagined/floating/FloatingSearchBar'
import type { FloatingSearchBarHandle } from '@/features/search/reimagined/floating/types'
import { BlackPortal } from '@/uikit2'

/** The vertical offset of the hidden bar, in points. */
const HIDDEN_OFFSET = 150
/** In milliseconds. The bar appears again when the list hasn't scrolled for this time. */
const IDLE_TIME = 500

interface Props {
  ref: Ref<{ onScroll: () => void }>
  /** The text in the bar while the reader isn't typing. */
  keyword: string
  onSearch: () => void
}

/** The search bar at the bottom of the results page. It slides out of view while the list scrolls. */
export function SlidingSearchBar({ ref, keyword, onSearch }: Props) {
  // When the reader returns, the page above slides out before it unmounts. If they have touched a web page in it, Android
  // then moves the focus to the first text field, and the results would be dimmed as for a new search.
  const isCovered = useCardAnimation().next !== undefined
  const isInFront = useIsFocused() && !isCovered
  const [isMounted, setIsMounted] = useState(true)
  const bar = useRef<FloatingSearchBarHandle>(null)
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const offset = useSharedValue(0)
  const slideTo = (newOffset: number) => offset.set(withTiming(newOffset, { duration: 300 }))

  useImperativeHandle(ref, () => ({
    onScroll() {
      if (!idleTimer.current) slideTo(HIDDEN_OFFSET)
      clearTimeout(idleTimer.current)
      idleTimer.current = setTimeout(() => {
        idleTimer.current = undefined
        slideTo(0)
      }, IDLE_TIME)
    },
  }))
  useEffect(() => () => clearTimeout(idleTimer.current), [])

  const slide = useEffectEvent(slideTo)
  useEffect(() => {
    if (!isInFront) slide(HIDDEN_OFFSET)
    else setIsMounted(true)
    const timer = isInFront
      ? setTimeout(() => slide(0), 50)
      : setTimeout(() => setIsMounted(false), 150)
    return () => clearTimeout(timer)
  }, [isInFront])

  const showKeyword = () => bar.current?.setKeyword(keyword)
  useEffect(() => bar.current?.setKeyword(keyword), [keyword])

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))
  if (!isMounted) return null
  return (
    <BlackPortal name="search-result">
      <View style={styles.layer}>
        <FloatingSearchBar
          ref={bar}
          initialVisibility
          initialText={keyword}
          autoFocus={false}
          style={style}
          onBlur={showKeyword}
          onSearch={onSearch}
        />
      </View>
    </BlackPortal>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'box-none' },
})
