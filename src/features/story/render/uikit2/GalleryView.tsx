import type { Gallery as GalleryRecord } from '@/core/data/types'
import { Gallery, useUikit } from '@/uikit2'

interface Props {
  gallery: GalleryRecord
  shouldBlurImage?: boolean
  onOpenLightbox?: (index: number) => void
}

export function GalleryView({ gallery, shouldBlurImage = false, onOpenLightbox }: Props) {
  const { toCDN } = useUikit()
  const pictures = gallery.galleryMedias ?? []
  const imageUrls = pictures.map(({ media }) =>
    shouldBlurImage
      ? toCDN(media?.externalURL, 'low', 128, [1, 1], 15)
      : toCDN(media?.externalURL, 'best', 640, [1, 1]),
  )
  return (
    <Gallery
      imageUrls={imageUrls}
      blur={shouldBlurImage ? 400 : undefined}
      // Always set: without a handler, a tap on a tile would open the card around it.
      onImageClick={index => onOpenLightbox?.(index)}
      onMoreImageClick={() => onOpenLightbox?.(pictures.length > 3 ? 3 : 0)}
    />
  )
}
