import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { formatTime } from '../../core/utils/formatTime'
import type { AudioStoryMedia } from './audioStoryTypes'

interface Props {
  media: AudioStoryMedia
  isPlaceholder?: boolean
  /** The width of the picture that is fetched. */
  pictureWidth: number
  badgePadding: [vertical: number, horizontal: number]
  width?: number
  height?: number
  aspectRatio?: number
  rounded?: boolean
}

/** The picture of an audio story, with its duration. */
export function AudioStoryCover({ media, isPlaceholder, pictureWidth, ...props }: Props) {
  const { common } = useTheme()
  const { toCDN } = useUikit()
  const { badgePadding, ...box } = props
  const picture = toCDN(media.imageUrl || 'placeholder.jpg', 'best', pictureWidth, [16, 9])
  return (
    <Image
      {...box}
      qaTag="audio-story-card-cover-image"
      background={isPlaceholder ? undefined : picture}
      backgroundColor={common.component.placeholder}
      objectFit="cover"
    >
      <View
        style={{ position: 'absolute', right: 4, bottom: 4 }}
        backgroundColor="gray90"
        borderRadius={4}
        padding={badgePadding}
      >
        <Text size="micro" color="white" qaTag="audio-story-card-duration">
          {formatTime(isPlaceholder ? 0 : (media.duration ?? 0))}
        </Text>
      </View>
    </Image>
  )
}
