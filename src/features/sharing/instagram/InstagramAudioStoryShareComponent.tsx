/*
 * Lays out an audio story as a card of the window's size: the cover fills the back under a dark
 * veil, and a panel on top repeats it above the title and at most three lines of description. Only
 * the background picture reports to `onLoadEnd`. The logo, the inset cover and the sound wave
 * don't, so they have to load within the minimum wait of `InstagramCapture`.
 */
import { StyleSheet } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { getWindowSize } from '@/platform/window'
import { Image, Text, useUikit, View } from '@/uikit'
import { AutoHeightImage, type CoverCardProps, reportTo, useCardPicture } from './cardParts'

/** Shows an audio story. A picture of this card becomes the background of an Instagram story. */
export function InstagramAudioStoryShareComponent({
  image,
  title,
  description,
  onLoadEnd,
}: CoverCardProps) {
  const { getUrl } = useUikit()
  const toPicture = useCardPicture(image)
  // The proportions of the captured picture follow the phone's window, while the background is
  // requested as 9:16.
  const { width, height } = getWindowSize()
  const text = { color: 'white', family: 'serif', textAlign: 'center' } as const
  return (
    <View
      width={width}
      height={height}
      paddingX={20}
      flexJustifyContent="center"
      style={{ gap: 16 }}
    >
      <Image
        background={toPicture(360, [9, 16], 100)}
        style={StyleSheet.absoluteFill}
        {...reportTo(onLoadEnd)}
      />
      <View style={styles.veil} />
      <View style={styles.card}>
        <AutoHeightImage background={getUrl('assets/logos/lorvanta-new-dark.png')} width={130} />
        <View style={styles.inset}>
          <Image background={toPicture(360, [16, 9])} style={StyleSheet.absoluteFill} />
          <Gradient colors={shade} locations={[0, 0.7]} style={styles.strip} />
          <Image
            background={getUrl('assets/logos/soundwave.png')}
            objectFit="fill"
            style={styles.strip}
          />
        </View>
        <Text {...text} size="display-small" fontWeight="bold" style={{ lineHeight: 31 }}>
          {title}
        </Text>
        <Text {...text} size="large" numberOfLines={3} style={{ lineHeight: 22 }}>
          {description}
        </Text>
      </View>
      <View padding={12} borderRadius={16} backgroundColor="cyanDark">
        <Text size="large" color="white" textAlign="center">
          Dengarkan Selengkapnya di lorvanta
        </Text>
      </View>
    </View>
  )
}

/**
 * With the locations 0 and 0.7, the full 40% black is reached after 28 of the strip's 40 units.
 */
const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.4)']

/**
 * `strip` is used by both the gradient and the sound wave, so the two cover the same area at the
 * bottom of the inset. `overflow: 'hidden'` on `inset` is what clips its absolutely positioned
 * children to the rounded corners.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  card: {
    minHeight: 400,
    alignItems: 'center',
    gap: 16,
    padding: 20,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  inset: {
    width: '100%',
    aspectRatio: 1.7,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 40 },
})
