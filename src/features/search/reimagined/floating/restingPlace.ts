import type { Position } from './types'

export const BUTTON_SIZE = 60
/** Between the resting button and the side of the screen. */
const MARGIN = 16
/** Kept free for the bars at the top and at the bottom. */
const NAVIGATION_BAR_HEIGHT = 100

interface Area {
  width: number
  height: number
}

export const firstPlace = ({ width, height }: Area): Position => ({
  x: width - BUTTON_SIZE - MARGIN,
  y: height * 0.75,
})

/** Where a button that is let go comes to rest: at the nearer side, clear of the bars. */
export function restingPlace(
  { x, y }: Position,
  { width, height }: Area,
  insets: { top: number; bottom: number },
): Position {
  const top = NAVIGATION_BAR_HEIGHT + insets.top
  const bottom = height - BUTTON_SIZE - NAVIGATION_BAR_HEIGHT - insets.bottom
  return {
    x: x < width / 2 ? MARGIN : width - BUTTON_SIZE - MARGIN,
    y: Math.max(top, Math.min(y, bottom)),
  }
}
