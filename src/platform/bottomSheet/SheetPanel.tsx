import { useRef, useState } from 'react'
import { Animated, ScrollView, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { sheetStyles } from './sheetStyles'
import type { SheetPanelProps } from './types'

/**
 * A phone's scroll view would keep every drag that begins on it. Here both follow the finger, and
 * the panel moves whenever the content has nothing left to scroll.
 */
export function SheetPanel({
  isFull,
  onDrag,
  onDrop,
  onLayout,
  style,
  handleStyle,
  children,
}: SheetPanelProps) {
  const isOnContent = useRef(false)
  const scrolled = useRef(0)
  /** The finger's way when it began to move the panel. */
  const start = useRef<number>(undefined)
  const [isHeld, setIsHeld] = useState(false)

  const scroll = Gesture.Native()
    .withTestId('bottom-sheet-scroll')
    .runOnJS(true)
    .onBegin(() => {
      isOnContent.current = true
    })
  const drag = Gesture.Pan()
    .withTestId('bottom-sheet-drag')
    .runOnJS(true)
    .activeOffsetY([-8, 8])
    .failOffsetX([-16, 16])
    .simultaneousWithExternalGesture(scroll)
    .onChange(({ translationY, changeY }) => {
      if (start.current === undefined) {
        const canScroll = changeY > 0 ? scrolled.current > 0 : isFull
        if (isOnContent.current && canScroll) return
        start.current = translationY - changeY
        setIsHeld(true)
      }
      onDrag(translationY - start.current)
    })
    .onFinalize(({ translationY, velocityY }) => {
      isOnContent.current = false
      if (start.current === undefined) return
      onDrop(translationY - start.current, velocityY / 1000)
      start.current = undefined
      setIsHeld(false)
    })

  return (
    <GestureDetector gesture={drag}>
      <Animated.View testID="bottom-sheet" style={style} onLayout={onLayout}>
        <View style={[sheetStyles.handle, handleStyle]} />
        <GestureDetector gesture={scroll}>
          <ScrollView
            scrollEnabled={isFull && !isHeld}
            bounces={false}
            overScrollMode="never"
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              scrolled.current = nativeEvent.contentOffset.y
            }}
            contentContainerStyle={sheetStyles.content}
          >
            {children}
          </ScrollView>
        </GestureDetector>
      </Animated.View>
    </GestureDetector>
  )
}
