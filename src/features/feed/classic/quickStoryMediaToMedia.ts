import type { QuickStoryMedia } from '@/core/data/types'

/** Adds the `width` and `height` that other pictures have to a quick story's picture. */
export const quickStoryMediaToMedia = (media: QuickStoryMedia) => ({
  ...media,
  width: media.mediaWidth,
  height: media.mediaHeight,
})
