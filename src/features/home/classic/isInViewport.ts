import type { WindowSize } from '@/platform/window'

/** In window coordinates. */
export interface Rectangle {
  top: number
  bottom: number
  height: number
  /** The x coordinate of the right edge. */
  right: number
}

/** Whether the right edge and at least the share `threshold` of the height are inside the window. */
export function isInViewport(rectangle: Rectangle, threshold: number, window: WindowSize) {
  const required = threshold > 0 && threshold < 1 ? threshold : 1
  const visibleHeight = Math.min(rectangle.bottom, window.height) - Math.max(rectangle.top, 0)
  return (
    rectangle.bottom !== 0 &&
    visibleHeight / rectangle.height >= required &&
    rectangle.right > 0 &&
    rectangle.right <= window.width
  )
}
