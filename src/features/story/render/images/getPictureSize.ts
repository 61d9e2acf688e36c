import type { StoryImage } from './StoryImage'

/** Limits wrong sizes in a record, which would fill the screen with one picture. */
const MAX_RATIO = 8

/** Returns a width and a height with the picture's aspect ratio. Many records have no size, and get 800 × 600. */
export function getPictureSize({
  externalURL,
  dimensions,
  ...image
}: StoryImage): [width: number, height: number] {
  const size = externalURL ? image : dimensions
  const width = toSide(size?.width) ?? 800
  const height = toSide(size?.height) ?? 600
  if (width > height * MAX_RATIO) return [MAX_RATIO, 1]
  if (height > width * MAX_RATIO) return [1, MAX_RATIO]
  return [width, height]
}

const toSide = (length?: number | null) =>
  length && Number.isFinite(length) ? Math.max(Math.round(length), 1) : undefined
