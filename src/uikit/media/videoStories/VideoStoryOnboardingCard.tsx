import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '../../controls/buttons/Button'
import { Icon } from '../../core/primitives/Icon'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'

interface ContentItem {
  /** Must be unique, because it is the item's `key`. */
  iconName: string
  title: string
  description: string
}

interface Props {
  backgroundImageSrc: string
  title?: string
  contentItems?: ContentItem[]
  ctaText?: string
  onContinueHandler?: () => void
}

/** A full page that explains the controls of the vertical video player. */
export function VideoStoryOnboardingCard(props: Props) {
  const { backgroundImageSrc, title, contentItems = gestures, ctaText, onContinueHandler } = props
  const { toCDN } = useUikit()
  return (
    <View width="100%" height="100%" overflow="hidden">
      <Image
        background={toCDN(backgroundImageSrc, 'low', 240, [9, 16], 2000)}
        objectFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(0, 0, 0, 0.8)' }]} />
      {/* Scrolls, because on a small phone or with a large font size the button is below the screen. */}
      <ScrollView contentContainerStyle={styles.content}>
        <Text size="display-small" fontWeight="bold" color="white" textAlign="center">
          {title || 'Video Story'}
        </Text>
        {contentItems.map(item => (
          <View key={item.iconName} flexDirection="row" marginTop={20} width="100%">
            <Icon name={item.iconName} tintColor="cyan" />
            <View flex={1} marginLeft={16}>
              <Text size="small" fontWeight="bold" color="white">
                {item.title}
              </Text>
              <Text size="small" color="gray40">
                {item.description}
              </Text>
            </View>
          </View>
        ))}
        <View marginTop={20} width="100%">
          <Button variant="primary" block onClick={() => onContinueHandler?.()}>
            {ctaText || 'Mengerti'}
          </Button>
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
})

const gestures: ContentItem[] = [
  {
    iconName: 'hand-click',
    title: 'Menonton Tanpa Gangguan',
    description: 'Klik area kosong untuk menonton video secara leluasa',
  },
  {
    iconName: 'pause-circle',
    title: 'Kontrol Video',
    description:
      'Klik ikon yang muncul di tengah untuk menghentikan video sementara dan melanjutkannya',
  },
  {
    iconName: 'volume-x',
    title: 'Kontrol Audio',
    description: 'Klik ikon yang ada di ujung kanan atas untuk menyalakan audio dan mematikannya',
  },
  {
    iconName: 'comment',
    title: 'Interaksi',
    description:
      'Klik ikon yang ada di bagian kanan untuk memberikan apreasiasi, berkomentar, maupun membagikan video',
  },
  {
    iconName: 'hand-move',
    title: 'Berganti Video',
    description:
      'Geser ke atas untuk melihat berbagai sajian informasi lainnya dan geser ke bawah untuk kembali ke video sebelumnya',
  },
]
