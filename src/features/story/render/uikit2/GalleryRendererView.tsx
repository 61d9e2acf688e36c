import { use } from 'react'
import type { Gallery } from '@/core/data/types'
import { asId, asRecords, asText } from '@/document/engine/readValue'
import type { RenderNodeProps } from '@/document/engine/types'
import { ImageRestriction, View } from '@/uikit2'
import { BlurredImagesContext } from '../images/BlurredImagesContext'
import { useDisturbingImageContext } from '../images/DisturbingImageContextProvider'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { useOpenStoryImage } from '../images/useOpenStoryImage'
import { GalleryView } from './GalleryView'

interface Props extends Pick<RenderNodeProps, 'attributes' | 'node'> {
  images?: readonly StoryImage[]
  /** The reader's choice to see a disturbing gallery is stored under this id. */
  storyId?: string
}

export function GalleryRendererView({ attributes, node, images, storyId = '' }: Props) {
  const open = useOpenStoryImage(images)
  const id = asId(node.data.get('galleryID'))
  const entries = asRecords(node.data.get('galleryMedias')).map(({ media, caption }) => ({
    image: toStoryImage(media),
    caption: asText(caption) ?? '',
  }))
  const { isBlurred, reveal } = useGalleryBlur(storyId, entries)
  if (!id || entries.length === 0) return null
  return (
    <View {...attributes}>
      <ImageRestriction shouldRestrict={isBlurred} onConfirm={reveal}>
        <GalleryView
          shouldBlurImage={isBlurred}
          gallery={toGallery(id, entries)}
          onOpenLightbox={index => open(entries[index]?.image)}
        />
      </ImageRestriction>
    </View>
  )
}

/** Whether a gallery is blurred. `reveal` shows all its pictures together, also on the full-screen page. */
function useGalleryBlur(storyId: string, entries: Entry[]) {
  const disturbing = use(BlurredImagesContext)
  const disturbingImages = useDisturbingImageContext()
  const ids = entries.flatMap(({ image }) =>
    image?.id && disturbing.has(image.id) ? image.id : [],
  )
  return {
    isBlurred: ids.some(id => disturbingImages.getAllImageBlurId(storyId)?.get(id) ?? true),
    reveal() {
      for (const id of ids) {
        disturbingImages.setImageBlurId(storyId, id)
        disturbingImages.removeImageBlurId(storyId, id)
      }
    },
  }
}

interface Entry {
  image: StoryImage | undefined
  caption: string
}

/** Converts the pictures of a stored block to the type that `GalleryView` needs. */
const toGallery = (id: string, entries: Entry[]): Gallery => ({
  __typename: 'Gallery',
  id,
  name: '',
  description: '',
  galleryMedias: entries.map(({ image, caption }) => ({
    __typename: 'GalleryMedia',
    caption,
    description: caption,
    media: {
      __typename: 'Media',
      id: image?.id ?? '',
      externalURL: image?.externalURL ?? null,
      mediaType: 'IMAGE',
      title: '',
      description: '',
      publicID: '',
      mediaSourceID: '',
      internalTags: null,
      awsS3Key: null,
      height: null,
      width: null,
      photographer: null,
      locationName: null,
      locationLat: null,
      locationLon: null,
      eventDate: null,
    },
  })),
})
