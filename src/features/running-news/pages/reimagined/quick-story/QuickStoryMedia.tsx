import { useState } from 'react'
import type { QuickStory } from '@/core/data/types'
import { hasDisturbingPicture } from '@/features/home/reimagined/cards/galleryPictures'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import type { StoryImage } from '@/features/story/render/images/StoryImage'
import { GalleryView } from '@/features/story/render/uikit2/GalleryView'
import { useStackNavigation } from '@/navigation/routes'
import { BaseButton, Image, ImageRestriction, useUikit } from '@/uikit2'

/** What is attached to a quick story. A picture that its card veils is veiled here too. */
export function QuickStoryMedia({ story: { id, slug, title, object } }: { story: QuickStory }) {
  const navigation = useStackNavigation()
  const { toCDN } = useUikit()
  const [isLifted, setIsLifted] = useState(false)
  const lift = () => setIsLifted(true)
  const open = (images: (StoryImage | null)[], imageIndex: number) =>
    navigation.push('QuickStoryImageLightbox', { id, slug, title: title ?? '', images, imageIndex })

  switch (object?.__typename) {
    case 'EmbedURL':
      return getEmbedMedia(object.url ?? '')
    case 'Video':
      return <InternalVideoPlayer videoID={object.id} configs={{ showCoverOnPause: true }} />
    case 'Gallery': {
      const isVeiled = !isLifted && hasDisturbingPicture(object)
      const images = object.galleryMedias?.map(({ media }) => media) ?? []
      return (
        <ImageRestriction shouldRestrict={isVeiled} onConfirm={lift}>
          <GalleryView
            gallery={object}
            shouldBlurImage={isVeiled}
            onOpenLightbox={index => open(images, index)}
          />
        </ImageRestriction>
      )
    }
    case 'Media': {
      const { width, height, externalURL, internalTags } = object
      const isVeiled = !isLifted && internalTags?.includes('IS_DISTURBING')
      const ownRatio = width && height ? ([width, height] as const) : undefined
      const crop = ownRatio ? undefined : wide
      return (
        <ImageRestriction shouldRestrict={isVeiled} onConfirm={lift}>
          <BaseButton accessibilityLabel="Perbesar foto" onClick={() => open([object], 0)}>
            <Image
              width="100%"
              aspectRatio={ownRatio ?? wide}
              objectFit="cover"
              background={
                isVeiled
                  ? toCDN(externalURL, 'low', 128, crop, 50)
                  : toCDN(externalURL, 'best', 640, crop)
              }
            />
          </BaseButton>
        </ImageRestriction>
      )
    }
    default:
      return null
  }
}

const wide = [16, 9] as const
