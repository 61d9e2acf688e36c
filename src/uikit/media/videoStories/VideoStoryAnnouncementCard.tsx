import { Button } from '../../controls/buttons/Button'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'

interface Props {
  headerImageSrc: string
  title?: string
  description?: string
  ctaText?: string
  onContinueHandler?: () => void
}

export function VideoStoryAnnouncementCard(props: Props) {
  const { headerImageSrc, title, description, ctaText, onContinueHandler } = props
  const { common } = useTheme()
  const { toCDN } = useUikit()
  return (
    <View width="100%">
      <Image
        background={toCDN(headerImageSrc, 'best', 480, [4, 3])}
        backgroundColor={common.component.placeholder}
        objectFit="cover"
        aspectRatio={1.333}
        style={{ width: '100%' }}
      />
      <View
        flexAlignItems="center"
        paddingX={20}
        paddingY={32}
        backgroundColor={common.background.primary}
      >
        <Text size="display-small" fontWeight="bold" textAlign="center">
          {title || 'Video Story'}
        </Text>
        <View marginTop={8} marginBottom={32}>
          <Text textAlign="center">
            {description || 'Nikmati informasi menarik dan lengkap dalam format video vertical!'}
          </Text>
        </View>
        <Button variant="primary" block onClick={() => onContinueHandler?.()}>
          {ctaText || 'Jelajahi Sekarang'}
        </Button>
      </View>
    </View>
  )
}
