import type { StoryImage } from './StoryImage'

/** Sides that no camera makes would fill the story with one picture. */
const LONGEST_RATIO = 8

/** The sides that a picture is drawn with, in proportion. Many records don't know them. */
export function getPictureSize({
  externalURL,
  dimensions,
  ...image
}: StoryImage): [width: number, height: number] {
  const size = externalURL ? image : dimensions
  const width = toSide(size?.width) ?? 800
  const height = toSide(size?.height) ?? 600
  if (width > height * LONGEST_RATIO) return [LONGEST_RATIO, 1]
  if (height > width * LONGEST_RATIO) return [1, LONGEST_RATIO]
  return [width, height]
}

const toSide = (length?: number | null) =>
  length && Number.isFinite(length) ? Math.max(Math.round(length), 1) : undefined
