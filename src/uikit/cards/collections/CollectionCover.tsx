import { View as NativeView, StyleSheet } from 'react-native'
import { Icon } from '../../core/primitives/Icon'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'

interface Props {
  image?: string
  config: ReadonlySet<string>
  width: number
}

export function CollectionCover({ image = 'placeholder.jpg', config, width }: Props) {
  const { toCDN } = useUikit()
  const { common } = useTheme()
  const isMore = config.has('LOADMORE')
  const hasPicture = !isMore && !config.has('PLACEHOLDER')
  const height = width * 1.4
  return (
    <View width={width} height={height} marginBottom={6} borderRadius={6} qaTag="image">
      <Image
        background={hasPicture ? toCDN(image, 'best', 480, [5, 7]) : undefined}
        width={width}
        height={height}
        backgroundColor={isMore ? 'black' : common.component.placeholder}
      />
      {isMore && (
        <NativeView testID="collection-more" style={styles.more}>
          <Icon name="arrow-right-circle" size="large" tintColor="white" />
          <Text size="large" fontWeight="medium" color="white">
            Lihat lainnya
          </Text>
        </NativeView>
      )}
      {config.has('PINNED') && (
        <NativeView style={styles.pin}>
          <Icon name="pin-fill" size="small" tintColor="white" />
        </NativeView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  more: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pin: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
})
