import type { QuickStoryMedia } from '@/core/data/types'
import { Image, useUikit } from '@/uikit2'

interface Props {
  media: QuickStoryMedia
  isBlurred?: boolean
}

const defaultRatio = [16, 9] as const

/** The picture of a quick story, with its own aspect ratio if that is known. */
export function QuickStoryPicture({ media: { externalURL, width, height }, isBlurred }: Props) {
  const { toCDN } = useUikit()
  const ownRatio = width && height ? ([width, height] as const) : undefined
  const crop = ownRatio ? undefined : defaultRatio
  return (
    <Image
      width="100%"
      aspectRatio={ownRatio ?? defaultRatio}
      objectFit="cover"
      background={
        isBlurred ? toCDN(externalURL, 'low', 128, crop, 50) : toCDN(externalURL, 'best', 640, crop)
      }
    />
  )
}
