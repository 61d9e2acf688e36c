import { asText } from '@/document/engine/readValue'
import { CardNames, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text, View } from '@/uikit'
import { Cover } from '../embeds/Cover'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { ImageRendererView } from './ImageRendererView'

interface Props {
  /** The gallery's pictures with their captions, as stored in the document. */
  galleryMedias: Readonly<Record<string, unknown>>[]
  /** The story's pictures. A tap opens them in full screen. */
  images: readonly StoryImage[]
}

/** The first three pictures of a gallery. A gallery with fewer renders nothing. */
export function GalleryLightboxView({ galleryMedias, images }: Props) {
  const { Track } = useTracking({ context: { card_name: CardNames.GALLERY } })
  if (galleryMedias.length < 3) return null
  const [first, second, third] = galleryMedias.map(({ media, caption }) => ({
    image: { ...toStoryImage(media), description: asText(caption) },
    images,
    clickTracking: EventTypes.CLICK_GALLERY,
  }))
  return (
    <Track>
      <View flexDirection="row" marginY={10} style={{ gap: 4 }}>
        <View flex={3}>
          <ImageRendererView {...first} tileHeight={290} />
        </View>
        <View flex={2} style={{ gap: 4 }}>
          <ImageRendererView {...second} tileHeight={143} />
          <ImageRendererView {...third} tileHeight={143}>
            <Cover style={{ backgroundColor: 'rgba(0, 0, 0, 0.5)' }}>
              <Text size="large" fontWeight="bold" color="white">
                {galleryMedias.length - 2}+
              </Text>
            </Cover>
          </ImageRendererView>
        </View>
      </View>
    </Track>
  )
}
