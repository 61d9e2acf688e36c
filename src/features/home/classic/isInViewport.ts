import type { WindowSize } from '@/platform/window'

/** In window coordinates. */
export interface Rectangle {
  top: number
  bottom: number
  height: number
  /** The x coordinate of the right edge. */
  right: number
}

/** Whether enough of the height is inside the window, and the right edge is, too. */
export function isInViewport(place: Rectangle, threshold: number, window: WindowSize) {
  const required = threshold > 0 && threshold < 1 ? threshold : 1
  const shown = Math.min(place.bottom, window.height) - Math.max(place.top, 0)
  return (
    place.bottom !== 0 &&
    shown / place.height >= required &&
    place.right > 0 &&
    place.right <= window.width
  )
}
