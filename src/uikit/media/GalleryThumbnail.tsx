import { memo } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { LabelLink } from '../core/primitives/LabelLink'
import { Text } from '../core/primitives/Text'
import type { Uikit } from '../core/Uikit'
import { useUikit } from '../core/UikitContext'
import { Thumbnail } from './Thumbnail'

export interface GalleryImage {
  src: string
  /** "DISTURBING IMAGE" blurs this picture. */
  configs?: ReadonlySet<string>
}

interface Props {
  images: readonly GalleryImage[]
  /** "BLUR" blurs all pictures. */
  configs?: ReadonlySet<string>
  /** Called with "CLICK GALLERY 1" to "CLICK GALLERY 3" when the first, second or third picture is pressed. */
  handler?: (action: string) => void
}

/**
 * The first three pictures of a gallery: a large one beside two small ones. The number on the third one counts that
 * picture, too, because the number covers it.
 */
export const GalleryThumbnail = memo(function GalleryThumbnail(props: Props) {
  const { images, configs, handler } = props
  const { toCDN } = useUikit()
  const moreCount = images.length - 2
  const tile = (position: 0 | 1 | 2) => {
    const [ratioWidth, ratioHeight] = ratios[position]
    return (
      <LabelLink
        label={`Foto ${position + 1}`}
        opacity={1}
        disabled={!handler}
        onClick={() => handler?.(`CLICK GALLERY ${position + 1}`)}
      >
        <Thumbnail
          variant="landscape"
          aspectRatio={ratioWidth / ratioHeight}
          src={pictureOf(images[position], ratios[position], Boolean(configs?.has('BLUR')), toCDN)}
        />
        {position === 2 && moreCount > 0 && (
          <NativeView style={styles.more}>
            <Text size="large" color="white">{`${moreCount}+`}</Text>
          </NativeView>
        )}
      </LabelLink>
    )
  }
  return (
    <NativeView style={styles.row}>
      <NativeView style={styles.left}>{tile(0)}</NativeView>
      <NativeView style={styles.right}>
        <NativeView style={styles.upper}>{tile(1)}</NativeView>
        {tile(2)}
      </NativeView>
    </NativeView>
  )
})

const ratios = [
  [1000, 849],
  [100, 84],
  [100, 84],
] as const

function pictureOf(
  image: GalleryImage | undefined,
  ratio: readonly [number, number],
  isBlurred: boolean,
  toCDN: Uikit['toCDN'],
) {
  if (!image) return toCDN('placeholder.jpg', 'best', 480, ratio)
  if (isBlurred || image.configs?.has('DISTURBING IMAGE')) {
    return toCDN(image.src, 'best', 32, ratio, 160)
  }
  return toCDN(image.src, 'best', 480, ratio)
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 6, overflow: 'hidden' },
  left: { flex: 2, marginRight: '0.65%' },
  right: { flex: 1 },
  upper: { marginBottom: '1.4%' },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
