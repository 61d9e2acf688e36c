import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, PanResponder, ScrollView, StyleSheet, View } from 'react-native'
import { getWindowSize } from '../window'
import { findNearestSnapIndex } from './findNearestSnapIndex'
import { fullOpacity, SLIDE_DURATION, sheetStyles } from './sheetStyles'
import type { SheetPanelProps } from './types'

export function SheetPanel(props: SheetPanelProps) {
  const { height, snapOffsets, position, target, backdropStyle } = props
  const [offset] = useState(() => new Animated.Value(getWindowSize().height))
  const [settledPosition, setSettledPosition] = useState<typeof position>()

  const reportArrival = useEffectEvent((at: typeof position) => {
    setSettledPosition(at)
    props.onArrived(at)
  })
  useEffect(() => {
    if (!height) return
    const slide = Animated.timing(offset, {
      toValue: target,
      duration: SLIDE_DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    })
    slide.start(({ finished }) => finished && reportArrival(position))
    return () => slide.stop()
  }, [offset, height, target, position])

  const release = (distance: number, speed: number) =>
    props.onRelease(findNearestSnapIndex(target + distance, speed, snapOffsets))
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (event, { dx, dy }) =>
      Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx) && !scrollsUnder(event.target, dy),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, target + dy)),
    onPanResponderRelease: (_, { dy, vy }) => release(dy, vy),
    onPanResponderTerminate: () => release(0, 0),
  })
  const opacity =
    height &&
    offset.interpolate({
      inputRange: [snapOffsets[0], height],
      outputRange: [fullOpacity(backdropStyle), 0],
      extrapolate: 'clamp',
    })

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, backdropStyle, { opacity }]}>
        {props.backdrop}
      </Animated.View>
      <Animated.View
        {...panHandlers}
        testID="bottom-sheet"
        style={[props.style, { transform: [{ translateY: offset }] }]}
        onLayout={({ nativeEvent: { layout } }) => {
          if (!height) offset.setValue(layout.height)
          props.onHeightChange(layout.height)
        }}
      >
        <View style={[sheetStyles.handle, props.handleStyle]} />
        <ScrollView
          scrollEnabled={target === 0}
          // While the panel moves, a press could begin on one element and end on another, and the browser would send no
          // click. So the content ignores presses until the panel has arrived.
          contentContainerStyle={[
            sheetStyles.content,
            settledPosition !== position && sheetStyles.moving,
          ]}
        >
          {props.children}
        </ScrollView>
      </Animated.View>
    </>
  )
}

/**
 * Whether the browser will scroll a scroll view under the finger. The panel gets these touch events, too, and must not
 * move then.
 */
function scrollsUnder(target: unknown, distance: number) {
  for (let element = target as Element | null; element; element = element.parentElement) {
    const room = element.scrollHeight - element.clientHeight
    const scrolls = room > 1 && /auto|scroll/.test(getComputedStyle(element).overflowY)
    if (scrolls && (distance > 0 ? element.scrollTop > 0 : element.scrollTop < room - 1))
      return true
  }
  return false
}
