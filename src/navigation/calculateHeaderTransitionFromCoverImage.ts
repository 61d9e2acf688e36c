import { getWindowSize } from '@/platform/window'

interface Options {
  coverAspectRatio: readonly [width: number, height: number]
  /** In percent of the cover's height. */
  transition?: { startPosition: number; endPosition: number }
}

let screenWidth: number | undefined

/** The scroll offsets between which a header changes from transparent to solid. */
export function calculateHeaderTransitionFromCoverImage({
  coverAspectRatio: [width, height],
  transition = { startPosition: 90, endPosition: 100 },
}: Options): [start: number, end: number] {
  screenWidth ??= getWindowSize().width
  const coverHeight = (height / width) * screenWidth
  const { startPosition, endPosition } = transition
  return [(startPosition / 100) * coverHeight, (endPosition / 100) * coverHeight]
}
