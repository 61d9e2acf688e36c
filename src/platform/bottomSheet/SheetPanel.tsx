import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { getWindowSize } from '../window'
import { findNearestSnapIndex } from './findNearestSnapIndex'
import { fullOpacity, SLIDE_DURATION, sheetStyles } from './sheetStyles'
import type { SheetPanelProps } from './types'

const slide = { duration: SLIDE_DURATION, easing: Easing.out(Easing.cubic) }

/** The drag and the animations run on the UI thread, so they stay smooth while JavaScript is busy. */
export function SheetPanel(props: SheetPanelProps) {
  const { height, snapOffsets, position, target, backdropStyle } = props
  const offset = useSharedValue(getWindowSize().height)
  const { drag, scroll, followScroll, isDragged } = useDrag(offset, props)

  const reportArrival = useEffectEvent(props.onArrived)
  useEffect(() => {
    if (!height) return
    let isWanted = true
    const report = () => isWanted && reportArrival(position)
    offset.set(
      withTiming(target, slide, finished => {
        'worklet'
        if (finished) scheduleOnRN(report)
      }),
    )
    return () => {
      isWanted = false
    }
  }, [offset, height, target, position])

  const [openOffset] = snapOffsets
  const opacity = fullOpacity(backdropStyle)
  const fade = useAnimatedStyle(() => ({
    opacity: height ? interpolate(offset.get(), [openOffset, height], [opacity, 0], 'clamp') : 0,
  }))
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, backdropStyle, fade]}>
        {props.backdrop}
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View
          testID="bottom-sheet"
          style={[props.style, slideStyle]}
          onLayout={({ nativeEvent: { layout } }) => {
            if (!height) offset.set(layout.height)
            props.onHeightChange(layout.height)
          }}
        >
          <View style={[sheetStyles.handle, props.handleStyle]} />
          <GestureDetector gesture={scroll}>
            <Animated.ScrollView
              scrollEnabled={target === 0 && !isDragged}
              bounces={false}
              overScrollMode="never"
              keyboardShouldPersistTaps="handled"
              onScroll={followScroll}
              contentContainerStyle={sheetStyles.content}
            >
              {props.children}
            </Animated.ScrollView>
          </GestureDetector>
        </Animated.View>
      </GestureDetector>
    </>
  )
}

/**
 * A native scroll view would take every drag that begins on it. Here both gestures run at the same time, and the
 * panel moves when the content can't scroll any further.
 */
function useDrag(offset: SharedValue<number>, { snapOffsets, target, onRelease }: SheetPanelProps) {
  const isOnContent = useSharedValue(false)
  const scrolled = useSharedValue(0)
  /** The panel's offset minus the finger's translation. Null while the finger doesn't move the panel. */
  const dragOrigin = useSharedValue<number | null>(null)
  const [isDragged, setIsDragged] = useState(false)

  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrolled.set(contentOffset.y)
  })
  const scroll = Gesture.Native()
    .withTestId('bottom-sheet-scroll')
    .onBegin(() => {
      'worklet'
      isOnContent.set(true)
    })
  const drag = Gesture.Pan()
    .withTestId('bottom-sheet-drag')
    .activeOffsetY([-8, 8])
    .failOffsetX([-16, 16])
    .simultaneousWithExternalGesture(scroll)
    .onChange(({ translationY, changeY }) => {
      'worklet'
      let start = dragOrigin.get()
      if (start === null) {
        const canScroll = changeY > 0 ? scrolled.get() > 0 : target === 0
        if (isOnContent.get() && canScroll) return
        start = offset.get() - (translationY - changeY)
        dragOrigin.set(start)
        scheduleOnRN(setIsDragged, true)
      }
      offset.set(Math.max(0, start + translationY))
    })
    .onFinalize(({ velocityY }) => {
      'worklet'
      isOnContent.set(false)
      if (dragOrigin.get() === null) return
      dragOrigin.set(null)
      const snapIndex = findNearestSnapIndex(offset.get(), velocityY / 1000, snapOffsets)
      offset.set(withTiming(snapOffsets[snapIndex], slide))
      scheduleOnRN(setIsDragged, false)
      scheduleOnRN(onRelease, snapIndex)
    })

  return { drag, scroll, followScroll, isDragged }
}
