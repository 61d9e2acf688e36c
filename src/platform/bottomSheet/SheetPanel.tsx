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
import { nearestRest } from './nearestRest'
import { fullOpacity, SLIDE_DURATION, sheetStyles } from './sheetStyles'
import type { SheetPanelProps } from './types'

const slide = { duration: SLIDE_DURATION, easing: Easing.out(Easing.cubic) }

/** The drag and the animations run on the UI thread, so they stay smooth while JavaScript is busy. */
export function SheetPanel(props: SheetPanelProps) {
  const { height, rests, place, target, backdropStyle } = props
  const offset = useSharedValue(getWindowSize().height)
  const { drag, scroll, followScroll, isDragged } = useDrag(offset, props)

  const arrive = useEffectEvent(props.onArrived)
  useEffect(() => {
    if (!height) return
    let isWanted = true
    const report = () => isWanted && arrive(place)
    offset.set(
      withTiming(target, slide, finished => {
        'worklet'
        if (finished) scheduleOnRN(report)
      }),
    )
    return () => {
      isWanted = false
    }
  }, [offset, height, target, place])

  const [open] = rests
  const opacity = fullOpacity(backdropStyle)
  const fade = useAnimatedStyle(() => ({
    opacity: height ? interpolate(offset.get(), [open, height], [opacity, 0], 'clamp') : 0,
  }))
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, backdropStyle, fade]}>
        {props.backdrop}
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View
          testID="bottom-sheet"
          style={[props.style, position]}
          onLayout={({ nativeEvent: { layout } }) => {
            if (!height) offset.set(layout.height)
            props.onHeight(layout.height)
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
function useDrag(offset: SharedValue<number>, { rests, target, onDrop }: SheetPanelProps) {
  const isOnContent = useSharedValue(false)
  const scrolled = useSharedValue(0)
  /** The panel's offset minus the finger's translation. Null while the finger doesn't move the panel. */
  const grip = useSharedValue<number | null>(null)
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
      let start = grip.get()
      if (start === null) {
        const canScroll = changeY > 0 ? scrolled.get() > 0 : target === 0
        if (isOnContent.get() && canScroll) return
        start = offset.get() - (translationY - changeY)
        grip.set(start)
        scheduleOnRN(setIsDragged, true)
      }
      offset.set(Math.max(0, start + translationY))
    })
    .onFinalize(({ velocityY }) => {
      'worklet'
      isOnContent.set(false)
      if (grip.get() === null) return
      grip.set(null)
      const rest = nearestRest(offset.get(), velocityY / 1000, rests)
      offset.set(withTiming(rests[rest], slide))
      scheduleOnRN(setIsDragged, false)
      scheduleOnRN(onDrop, rest)
    })

  return { drag, scroll, followScroll, isDragged }
}
