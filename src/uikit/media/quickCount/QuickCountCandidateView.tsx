import { View as NativeView, StyleSheet } from 'react-native'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { getPercentageText } from './getPercentageText'
import type { QuickCountCandidate } from './quickCountTypes'

const highestBar = 120

/** One candidate. The name is below the bar, so that a long one doesn't move the bar out of line with the others. */
export function QuickCountCandidateView({ candidate }: { candidate: QuickCountCandidate }) {
  const { name, percentage, color, image } = candidate
  const { toCDN } = useUikit()
  return (
    <>
      <Text size="large" fontWeight="bold" textAlign="center" style={{ color }}>
        {getPercentageText(percentage)}
      </Text>
      <View height={highestBar} flexJustifyContent="flex-end" flexAlignItems="center">
        <NativeView
          testID="quick-count-bar"
          style={[
            styles.bar,
            { backgroundColor: color, height: Math.min(2 * percentage, highestBar) },
          ]}
        />
        <Image
          background={toCDN(image.src, 'best', 240)}
          aspectRatio={1}
          qaTag={image.alt}
          style={styles.picture}
        />
      </View>
      <View paddingX={8} paddingTop={8}>
        <Text size="micro" fontWeight="medium" color="black" textAlign="center">
          {name}
        </Text>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  // Not a fixed width of 80: on a small phone, each of four candidates has less room than that.
  picture: { width: '100%', maxWidth: 80 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
})
