import { useLayoutEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent, View } from 'react-native'

/**
 * Returns the width of a view, and the props that the view needs for that. The width is 0 until it is known. A phone
 * calls `onLayout` some frames after it has shown the view, but `measure` already has the width before.
 */
export function useWidth() {
  const ref = useRef<View>(null)
  const [width, setWidth] = useState(0)
  useLayoutEffect(() => {
    ref.current?.measure((_x, _y, measuredWidth) => setWidth(measuredWidth))
  }, [])
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)
  return [width, { ref, onLayout }] as const
}
