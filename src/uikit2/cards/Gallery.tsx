import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { BaseButton } from '../controls/BaseButton'
import { Thumbnail } from '../controls/Thumbnail'
import { Icon } from '../primitives/Icon'
import { Overlay } from '../primitives/Overlay'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { stopEvent } from '../utils/stopEvent'

type GalleryImage = string | { url: string; blur?: number }

export interface GalleryProps {
  /** Only the first four are shown. If there are more, the fourth tile shows the number of hidden pictures. */
  imageUrls: readonly GalleryImage[]
  /** Called with the index of the tapped tile, for the first three. */
  onImageClick?: (index: number) => void
  /** Called for a tap on the fourth tile. */
  onMoreImageClick?: () => void
  /** The `blur` of those `imageUrls` that don't set one. */
  blur?: number
}

const lastTileIndex = 3

/** Up to four square tiles in rows of two. */
export function Gallery({ imageUrls, onImageClick, onMoreImageClick, blur }: GalleryProps) {
  const tiles = imageUrls.slice(0, lastTileIndex + 1).map((image, index) => (
    <Tile
      // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may appear twice in a gallery
      key={index}
      image={image}
      blur={blur}
      hasBlurMark={index < lastTileIndex}
      hiddenCount={index === lastTileIndex ? imageUrls.length - lastTileIndex - 1 : 0}
      onClick={
        index === lastTileIndex ? onMoreImageClick : onImageClick && (() => onImageClick(index))
      }
    />
  ))
  return (
    <View width="100%" flexDirection="column" style={gap}>
      {[tiles.slice(0, 2), tiles.slice(2)].map(
        (row, index) =>
          row.length > 0 && (
            // biome-ignore lint/suspicious/noArrayIndexKey: there are always the same two rows
            <View key={index} width="100%" flexDirection="row" style={gap}>
              {row}
              {index > 0 && row.length === 1 && <View flex={1} />}
            </View>
          ),
      )}
    </View>
  )
}

interface TileProps {
  image: GalleryImage
  blur?: number
  /** Whether a blurred picture gets a dark overlay with an icon. */
  hasBlurMark: boolean
  hiddenCount: number
  onClick?: () => void
}

function Tile({ image, blur, hasBlurMark, hiddenCount, onClick }: TileProps) {
  const { url, blur: ownBlur } = typeof image === 'string' ? { url: image } : image
  const isBlurred = typeof image === 'string' ? Boolean(blur) : typeof ownBlur === 'number'
  const handlePress = (event: GestureResponderEvent) => {
    stopEvent(event)
    onClick?.()
  }
  return (
    <View flex={1} backgroundColorScheme="placeholder">
      <BaseButton onClick={handlePress} disabled={!onClick} qaTag="gallery-image">
        <Thumbnail src={url} aspectRatio={[1, 1]} blur={ownBlur ?? blur} />
        {hiddenCount > 0 && (
          <DarkOverlay>
            <Text family="serif" size="display-small" color="white">
              + {hiddenCount}
            </Text>
          </DarkOverlay>
        )}
        {hasBlurMark && isBlurred && (
          <DarkOverlay>
            <Icon name="eye-off" tintColor="white" />
          </DarkOverlay>
        )}
      </BaseButton>
    </View>
  )
}

function DarkOverlay({ children }: { children: ReactNode }) {
  return (
    <Overlay zIndex={1} style={darkStyle}>
      {children}
    </Overlay>
  )
}

/** A style instead of the prop `flexGap`, because the spacing scale (`SPACES`) has no 2. */
const gap = { gap: 2 }
const darkStyle = { backgroundColor: 'rgba(0, 0, 0, 0.6)' }
