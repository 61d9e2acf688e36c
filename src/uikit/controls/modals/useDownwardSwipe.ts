import { useRef, useState } from 'react'
import type { GestureResponderEvent } from 'react-native'

/** Makes a view follow the finger during a downward swipe. Scrollable content inside the view still scrolls. */
export function useDownwardSwipe(onComplete?: () => void) {
  const [distance, setDistance] = useState(0)
  const start = useRef({ x: 0, y: 0, time: 0 })
  const getMovement = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - start.current.x,
    y: nativeEvent.pageY - start.current.y,
    time: nativeEvent.timestamp - start.current.time,
  })
  if (!onComplete) return { distance: 0, responder: {} }

  const responder = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      const { pageX, pageY, timestamp } = nativeEvent
      start.current = { x: pageX, y: pageY, time: timestamp }
      return false
    },
    onMoveShouldSetResponder(event: GestureResponderEvent) {
      const { x, y } = getMovement(event)
      return y > 8 && y > 2 * Math.abs(x)
    },
    onResponderMove: (event: GestureResponderEvent) =>
      setDistance(Math.max(0, getMovement(event).y)),
    onResponderRelease(event: GestureResponderEvent) {
      const { y, time } = getMovement(event)
      const isFling = y > 30 && y / time > 0.5
      setDistance(0)
      if (y > 100 || isFling) onComplete()
    },
    onResponderTerminate: () => setDistance(0),
  }
  return { distance, responder }
}
