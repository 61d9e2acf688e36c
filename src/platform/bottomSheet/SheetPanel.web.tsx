import { Animated, PanResponder, ScrollView, View } from 'react-native'
import { sheetStyles } from './sheetStyles'
import type { SheetPanelProps } from './types'

export function SheetPanel({
  isFull,
  onDrag,
  onDrop,
  onLayout,
  style,
  handleStyle,
  children,
}: SheetPanelProps) {
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (event, { dx, dy }) =>
      Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx) && !scrollsUnder(event.target, dy),
    onPanResponderMove: (_, { dy }) => onDrag(dy),
    onPanResponderRelease: (_, { dy, vy }) => onDrop(dy, vy),
    onPanResponderTerminate: () => onDrop(0, 0),
  })
  return (
    <Animated.View {...panHandlers} testID="bottom-sheet" style={style} onLayout={onLayout}>
      <View style={[sheetStyles.handle, handleStyle]} />
      <ScrollView scrollEnabled={isFull} contentContainerStyle={sheetStyles.content}>
        {children}
      </ScrollView>
    </Animated.View>
  )
}

/**
 * Whether a scroll area at this place will follow the drag. A browser scrolls it while the areas
 * around it still hear of the finger's moves.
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
