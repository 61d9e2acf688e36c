import { useState } from 'react'
import type { QuickStory } from '@/core/data/types'
import { isDisturbingImage } from '@/core/records/cardRecords'
import { hasDisturbingPicture } from '@/features/home/reimagined/cards/galleryPictures'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { QuickStoryPicture } from '@/features/running-news/reimagined/QuickStoryPicture'
import { getEmbedMedia } from '@/features/story/render/embeds/getEmbedMedia'
import type { StoryImage } from '@/features/story/render/images/StoryImage'
import { GalleryView } from '@/features/story/render/uikit2/GalleryView'
import { useStackNavigation } from '@/navigation/routes'
import { BaseButton, ImageRestriction } from '@/uikit2'

/** The media of a quick story. A disturbing picture is blurred, as in the story's card. */
export function QuickStoryMedia({ story: { id, slug, title, object } }: { story: QuickStory }) {
  const navigation = useStackNavigation()
  const [isRevealed, setIsRevealed] = useState(false)
  const unblur = () => setIsRevealed(true)
  const open = (images: (StoryImage | null)[], imageIndex: number) =>
    navigation.push('QuickStoryImageLightbox', { id, slug, title: title ?? '', images, imageIndex })

  switch (object?.__typename) {
    case 'EmbedURL':
      return getEmbedMedia(object.url ?? '')
    case 'Video':
      return <InternalVideoPlayer videoID={object.id} configs={{ showCoverOnPause: true }} />
    case 'Gallery': {
      const isBlurred = !isRevealed && hasDisturbingPicture(object)
      const images = object.galleryMedias?.map(({ media }) => media) ?? []
      return (
        <ImageRestriction shouldRestrict={isBlurred} onConfirm={unblur}>
          <GalleryView
            gallery={object}
            shouldBlurImage={isBlurred}
            onOpenLightbox={index => open(images, index)}
          />
        </ImageRestriction>
      )
    }
    case 'Media': {
      const isBlurred = !isRevealed && isDisturbingImage(object)
      return (
        <ImageRestriction shouldRestrict={isBlurred} onConfirm={unblur}>
          <BaseButton accessibilityLabel="Perbesar foto" onClick={() => open([object], 0)}>
            <QuickStoryPicture media={object} isBlurred={isBlurred} />
          </BaseButton>
        </ImageRestriction>
      )
    }
    default:
      return null
  }
}
