/*
 * Draws a gallery node by turning its stored entries into the Gallery record that GalleryView
 * takes. The entries are read once and serve twice: toGallery builds the record from them, and a
 * tap's index finds the picture to open in them. The page that opens gets the images prop, the
 * list in which the tapped picture is then looked up.
 */
import type { Gallery } from '@/core/data/types'
import { asId, asRecords, asText } from '@/document/engine/readValue'
import type { RenderNodeProps } from '@/document/engine/types'
import { View } from '@/uikit2'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { useOpenStoryImage } from '../images/useOpenStoryImage'
import { GalleryView } from './GalleryView'

interface Props extends Pick<RenderNodeProps, 'attributes' | 'node'> {
  images?: readonly StoryImage[]
}

export function GalleryRendererView({ attributes, node, images }: Props) {
  const open = useOpenStoryImage(images)
  const id = asId(node.data.get('galleryID'))
  // Entries without a readable picture are kept with an undefined image. Dropping them from only
  // one of the two uses would shift the indexes.
  const entries = asRecords(node.data.get('galleryMedias')).map(({ media, caption }) => ({
    image: toStoryImage(media),
    caption: asText(caption) ?? '',
  }))
  // Stands after useOpenStoryImage, because hooks must run at every drawing. A node without an id
  // or without entries draws nothing.
  if (!id || entries.length === 0) return null
  // toGallery maps the entries one to one and in order, so index 2 in the gallery is entries[2]
  // here.
  return (
    <View {...attributes}>
      <GalleryView
        gallery={toGallery(id, entries)}
        onOpenLightbox={index => open(entries[index]?.image)}
      />
    </View>
  )
}

/**
 * What the view needs of one stored picture; toGallery uses the caption as the description too and
 * fills the other fields of the record with empty values.
 */
interface Entry {
  image: StoryImage | undefined
  caption: string
}

/** The same record that a story's own gallery comes as. */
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
