/** In points. On some phones a scroll ends up to one point beside its snap offset. */
const TOLERANCE = 1

/** The index of the slide that is visible after a swipe. `offsets` has the snap offsets of all slides but the first. */
export function findSlideAtOffset(offset: number, offsets: readonly number[]) {
  if (offset <= TOLERANCE) return 0
  return offsets.findIndex(point => point + TOLERANCE >= offset) + 1
}
