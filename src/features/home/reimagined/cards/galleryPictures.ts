import type { Gallery } from '@/core/data/types'
import { isDisturbingImage } from '@/core/records/cardRecords'

/** `GalleryView` has two rows of two pictures. With fewer there would be gaps. */
export function hasEnoughPictures({ galleryMedias }: Gallery) {
  return (galleryMedias?.length ?? 0) >= 4
}

export function hasDisturbingPicture({ galleryMedias }: Gallery) {
  return Boolean(galleryMedias?.some(({ media }) => media && isDisturbingImage(media)))
}
