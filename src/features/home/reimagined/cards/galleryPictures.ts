import type { Gallery } from '@/core/data/types'
import { isDisturbingImage } from '@/core/records/cardRecords'

/** The strip is two rows of two; fewer pictures would leave holes in it. */
export function fillsStrip({ galleryMedias }: Gallery) {
  return (galleryMedias?.length ?? 0) >= 4
}

export function hasDisturbingPicture({ galleryMedias }: Gallery) {
  return Boolean(galleryMedias?.some(({ media }) => media && isDisturbingImage(media)))
}
