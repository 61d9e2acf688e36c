import type { QuickStoryMedia } from '@/core/data/types'

/** Converts a quick story's picture to the form of all other pictures, whose size is in `width` and `height`. */
export const quickStoryMediaToMedia = (media: QuickStoryMedia) => ({
  ...media,
  width: media.mediaWidth,
  height: media.mediaHeight,
})
