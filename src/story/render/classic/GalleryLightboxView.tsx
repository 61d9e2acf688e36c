/*
 * Draws a gallery as one tall tile beside two stacked ones, the last of which carries a count over
 * a dark cover. The stored entries are turned into tile props first, and each Tile then opens the
 * pictures page itself when pressed. That page gets the story's whole list of pictures, not just
 * those of the gallery.
 */
import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import { asText } from '@/document/engine/readValue'
import { CardNames, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Image, Text, useUikit, View } from '@/uikit'
import { Cover } from '../embeds/Cover'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { useOpenImagesPage } from './useOpenImagesPage'

interface Props {
  /** As stored. */
  galleryMedias: Readonly<Record<string, unknown>>[]
  /** The story's pictures, which a tap leads to. */
  images: readonly StoryImage[]
}

/** The first three pictures of a gallery. A smaller one takes no room. */
export function GalleryLightboxView({ galleryMedias, images }: Props) {
  const { Track } = useTracking({ context: { card_name: CardNames.GALLERY } })
  // This return must stay below useTracking, since a hook may not be skipped between drawings.
  // Past this line the first three entries surely exist.
  if (galleryMedias.length < 3) return null
  const [first, second, third] = galleryMedias.map(({ media, caption }) => ({
    image: toStoryImage(media),
    label: asText(caption),
    images,
  }))
  // Two tiles of 143 and the gap of 4 make 290, the height of the first tile, so these numbers
  // must change together. The count includes the covered third picture: a gallery of five shows
  // 3+.
  return (
    <Track>
      <View flexDirection="row" marginY={10} style={{ gap: 4 }}>
        <View flex={3}>
          <Tile {...first} height={290} />
        </View>
        <View flex={2} style={{ gap: 4 }}>
          <Tile {...second} height={143} />
          <Tile {...third} height={143}>
            <Cover style={{ backgroundColor: 'rgba(0, 0, 0, 0.5)' }}>
              <Text size="large" fontWeight="bold" color="white">
                {galleryMedias.length - 2}+
              </Text>
            </Cover>
          </Tile>
        </View>
      </View>
    </Track>
  )
}

interface TileProps {
  /**
   * Undefined when toStoryImage finds no picture in the entry; the tile is drawn all the same, so
   * the layout keeps its shape.
   */
  image: StoryImage | undefined
  label: string | undefined
  images: readonly StoryImage[]
  height: number
  children?: ReactNode
}

function Tile({ image, label, images, height, children }: TileProps) {
  const { toCDN } = useUikit()
  const open = useOpenImagesPage(images, EventTypes.CLICK_GALLERY)
  // An empty caption falls back to 'Gambar' as well as a missing one, so a screen reader has
  // something to say.
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={label || 'Gambar'}
      onPress={() => open(image)}
    >
      <Image
        background={toCDN(image?.externalURL, 'good', 400)}
        defaultBackground="gray20"
        style={{ width: '100%', height }}
      />
      {children}
    </Pressable>
  )
}
