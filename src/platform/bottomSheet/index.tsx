import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { Animated, Easing, Modal, Platform, Pressable, StyleSheet } from 'react-native'
import { GestureArea } from '../gestureArea'
import { KeyboardRoom } from '../keyboard'
import { useWindowSize } from '../window'
import { nearestRest } from './nearestRest'
import { openSheets } from './openSheets'
import { SheetPanel } from './SheetPanel'
import type { BottomSheetProps, SheetHeight } from './types'

export * from './types'
export { openSheets }

/**
 * A panel that slides up from the bottom edge over everything else and stays until it is closed: by
 * a press beside it, a pull down or the back button. It opens as soon as it is drawn.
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
  // How far the panel is pushed down at each of its rests, and last when it is gone. A keyboard may
  // leave less room than a rest asks for.
  const rests = [...(heights?.map(points => Math.max(0, height - points)) ?? [0]), height]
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

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={close}
    >
      {/* A phone's modal is a window of its own, which the app's gestures don't reach. */}
      <GestureArea style={styles.window}>
        <KeyboardRoom style={styles.screen}>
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
              accessibilityRole="button"
              accessibilityLabel="Tutup"
              testID="bottom-sheet-backdrop"
            />
          </Animated.View>
          <SheetPanel
            isFull={target === 0}
            onDrag={distance => offset.setValue(Math.max(0, target + distance))}
            onDrop={(distance, speed) => {
              const rest = nearestRest(target + distance, speed, rests)
              if (rest === gone) close()
              else setPlace({ rest })
            }}
            style={[
              styles.panel,
              style,
              heights ? { height: Math.max(...heights) } : { maxHeight },
              { transform: [{ translateY: offset }] },
            ]}
            handleStyle={handleStyle}
            onLayout={({ nativeEvent: { layout } }) => {
              if (!height) offset.setValue(layout.height)
              setHeight(layout.height)
            }}
          >
            {children}
          </SheetPanel>
        </KeyboardRoom>
      </GestureArea>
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
  window: { flex: 1 },
  screen: { flex: 1, justifyContent: 'flex-end' },
  // Gives way to the keyboard.
  panel: { width: '100%', flexShrink: 1 },
})
