import { getWindowSize, type WindowSize } from '@/platform/window'
import { getMaxCoverHeight } from '@/uikit2'

export interface Cover {
  coverAspectRatio: readonly [width: number, height: number]
  /** Where the header changes, in percent of the cover's height. */
  transition?: { startPosition: number; endPosition: number }
}

interface Options extends Cover {
  /** By default the size at the time of the call. */
  screen?: WindowSize
}

/** The scroll offsets between which a header changes from transparent to solid. */
export function calculateHeaderTransitionFromCoverImage({
  coverAspectRatio: [width, height],
  transition = { startPosition: 90, endPosition: 100 },
  screen = getWindowSize(),
}: Options): [start: number, end: number] {
  const fullHeight = (height / width) * screen.width
  const coverHeight = Math.min(fullHeight, getMaxCoverHeight(screen) ?? fullHeight)
  const { startPosition, endPosition } = transition
  return [(startPosition / 100) * coverHeight, (endPosition / 100) * coverHeight]
}
