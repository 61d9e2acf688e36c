import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Modal,
  PanResponder,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native'
import { useWindowSize } from '../window'
import { nearestRest } from './nearestRest'
import { openSheets } from './openSheets'
import { scrollsUnder } from './scrollsUnder'
import type { BottomSheetProps, SheetHeight } from './types'

export * from './types'
export { openSheets }

/**
 * A panel that slides up from the bottom edge over everything else and stays until it is closed: by
 * its handle, a press beside it, a pull down or the back button. It opens as soon as it is drawn.
 */
export function BottomSheet({
  ref,
  snapPoints,
  maxHeight,
  onClosed,
  style,
  backdropStyle,
  handleStyle,
  children,
}: BottomSheetProps) {
  const { height: windowHeight } = useWindowSize()
  const [offset] = useState(() => new Animated.Value(windowHeight))
  const [height, setHeight] = useState(0)
  // A new object for every move, so that a sheet dragged aside also returns to where it was.
  const [place, setPlace] = useState({ rest: 0 })

  const heights = snapPoints?.map(point => toPoints(point, windowHeight))
  // How far the panel is pushed down at each of its rests, and last when it is gone.
  const rests = [...(heights?.map(points => height - points) ?? [0]), height]
  const gone = rests.length - 1
  const closing = place.rest >= gone
  const target = rests[Math.min(place.rest, gone)]
  const reportClosed = useEffectEvent(onClosed)

  const close = () => setPlace({ rest: Number.POSITIVE_INFINITY })
  const restAt = (points: number) => setPlace({ rest: heights ? heights.indexOf(points) : 0 })

  useImperativeHandle(ref, () => ({
    open: () => setPlace({ rest: 0 }),
    close,
    collapse: () => restAt(Math.min(...(heights ?? []))),
    expand: () => restAt(Math.max(...(heights ?? []))),
  }))

  useEffect(() => {
    if (!height) return
    const slide = Animated.timing(offset, {
      toValue: target,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    })
    slide.start(({ finished }) => {
      if (finished && place.rest === Number.POSITIVE_INFINITY) reportClosed()
    })
    return () => slide.stop()
  }, [offset, height, target, place])

  useEffect(() => {
    if (closing) return
    return openSheets.add({ close: () => setPlace({ rest: Number.POSITIVE_INFINITY }) })
  }, [closing])

  const drag = PanResponder.create({
    onMoveShouldSetPanResponder: (event, { dx, dy }) =>
      Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx) && !scrollsUnder(event.target, dy),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, target + dy)),
    onPanResponderRelease: (_, { dy, vy }) => {
      const rest = nearestRest(target + dy, vy, rests)
      if (rest === gone) close()
      else setPlace({ rest })
    },
    onPanResponderTerminate: () => setPlace({ ...place }),
  })

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={close}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            backdropStyle,
            { opacity: height ? fade(offset, rests[0], height, backdropStyle) : 0 },
          ]}
        >
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={close}
            accessibilityLabel="bottom-sheet-backdrop"
            testID="bottom-sheet-backdrop"
          />
        </Animated.View>
        <Animated.View
          {...drag.panHandlers}
          testID="bottom-sheet"
          style={[
            styles.panel,
            style,
            heights ? { height: Math.max(...heights) } : { maxHeight },
            { transform: [{ translateY: offset }] },
          ]}
          onLayout={({ nativeEvent: { layout } }) => {
            if (!height) offset.setValue(layout.height)
            setHeight(layout.height)
          }}
        >
          <View style={[styles.handle, handleStyle]} />
          {heights ? (
            <View style={styles.content}>{children}</View>
          ) : (
            <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
              {children}
            </ScrollView>
          )}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  )
}

const useNativeDriver = Platform.OS !== 'web'

function toPoints(height: SheetHeight, windowHeight: number) {
  if (typeof height === 'number') return height
  return Math.round((Number.parseFloat(height) / 100) * windowHeight)
}

/** The backdrop is there from the first rest on and leaves together with the panel. */
function fade(
  offset: Animated.Value,
  open: number,
  gone: number,
  backdropStyle: BottomSheetProps['backdropStyle'],
) {
  const { opacity = 1 } = StyleSheet.flatten(backdropStyle) ?? {}
  return offset.interpolate({
    inputRange: [open, gone],
    outputRange: [opacity as number, 0],
    extrapolate: 'clamp',
  })
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  panel: { width: '100%' },
  handle: { alignSelf: 'center', height: 4, width: 80, borderRadius: 2, marginBottom: 12 },
  content: { flex: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
})
