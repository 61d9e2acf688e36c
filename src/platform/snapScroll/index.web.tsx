import { useEffect, useImperativeHandle, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import type { SnapScrollProps } from './types'

export * from './types'

export function SnapScroll({ ref, snapOffsets, onScrollEnd, onScroll, ...rest }: SnapScrollProps) {
  const scrollView = useRef<ScrollView>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isTouched = useRef(false)
  const offset = useRef(0)
  const { style, contentContainerStyle, children, ...others } = rest

  useImperativeHandle(ref, () => ({
    scrollTo: (x, options) => scrollView.current?.scrollTo({ x, animated: options?.animated }),
  }))
  useEffect(() => () => clearTimeout(timer.current), [])
  useEffect(() => stopSwipePropagation(scrollView.current?.getScrollableNode()), [])

  // Not all browsers have an event for the end of scrolling, so this waits until the position stops changing.
  const waitForScrollEnd = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => !isTouched.current && onScrollEnd?.(offset.current), 120)
  }
  const touch = (isDown: boolean) => () => {
    isTouched.current = isDown
    if (!isDown && timer.current) waitForScrollEnd()
  }

  return (
    <ScrollView
      {...others}
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.scroll, style]}
      contentContainerStyle={contentContainerStyle}
      scrollEventThrottle={16}
      onTouchStart={touch(true)}
      onTouchEnd={touch(false)}
      onTouchCancel={touch(false)}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x
        onScroll?.(offset.current)
        waitForScrollEnd()
      }}
    >
      {children}
      <View pointerEvents="none" style={styles.snapPoints}>
        {[0, ...snapOffsets].map(left => (
          <View key={left} style={[styles.snapPoint, { left }]} />
        ))}
      </View>
    </ScrollView>
  )
}

/**
 * Stops the touch events of horizontal swipes. Otherwise tabs around the row would also react, and change the page.
 * Vertical swipes still scroll the page.
 */
function stopSwipePropagation(row: HTMLElement | undefined) {
  let from = { clientX: 0, clientY: 0 }
  const begin = ({ touches }: TouchEvent) => {
    from = touches[0]
  }
  const move = (event: TouchEvent) => {
    const { clientX, clientY } = event.touches[0]
    const isAside = Math.abs(clientX - from.clientX) > Math.abs(clientY - from.clientY)
    if (isAside) event.stopPropagation()
  }
  row?.addEventListener('touchstart', begin, { passive: true })
  row?.addEventListener('touchmove', move, { passive: true })
  return () => {
    row?.removeEventListener('touchstart', begin)
    row?.removeEventListener('touchmove', move)
  }
}

const styles = StyleSheet.create({
  scroll: { scrollSnapType: 'x mandatory' } as ViewStyle,
  // Snap points after the last card must not make the row longer.
  snapPoints: { ...StyleSheet.absoluteFill, overflow: 'clip' } as unknown as ViewStyle,
  snapPoint: {
    position: 'absolute',
    top: 0,
    width: 1,
    height: 1,
    scrollSnapAlign: 'start',
  } as ViewStyle,
})
