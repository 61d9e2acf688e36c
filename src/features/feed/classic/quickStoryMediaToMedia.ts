import type { QuickStoryMedia } from '@/core/data/types'

/** Gives a quick story's picture the measures that other pictures carry. */
export const quickStoryMediaToMedia = (media: QuickStoryMedia) => ({
  ...media,
  width: media.mediaWidth,
  height: media.mediaHeight,
})
