/** Scrolls rest up to a point beside the whole numbers that they snap to. */
const TOLERANCE = 1

/** The slide that shows where a swipe has settled. `offsets` are those of the second, the third … slide. */
export function restingSlide(offset: number, offsets: readonly number[]) {
  if (offset <= TOLERANCE) return 0
  return offsets.findIndex(point => point + TOLERANCE >= offset) + 1
}
