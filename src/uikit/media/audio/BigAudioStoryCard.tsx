import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { AudioStoryCover } from './AudioStoryCover'
import type { AudioStoryCardProps } from './audioStoryTypes'

export function BigAudioStoryCard(props: AudioStoryCardProps) {
  const { media, description, footer, path, onClick, noPadding, configs } = props
  const isPlaceholder = configs?.has('PLACEHOLDER')
  return (
    <LabelLink
      to={path}
      opacity={activeOpacity}
      onClick={() => onClick?.(media, path, description)}
      aria-hidden={isPlaceholder}
    >
      <View backgroundColorScheme="primary" borderRadius={12} qaTag="big-audio-story-card">
        <AudioStoryCover
          media={media}
          isPlaceholder={isPlaceholder}
          pictureWidth={720}
          aspectRatio={1.333}
          badgePadding={noPadding ? [0, 0] : [4, 6]}
        />
        <View paddingY={16} paddingX={24}>
          <Text
            qaTag="audio-story-card-title"
            size="large"
            fontWeight="bold"
            colorScheme="primary"
            placeholder={isPlaceholder}
          >
            {media.title}
          </Text>
          <View marginTop={4}>
            <Text
              qaTag="audio-story-card-description"
              family="serif"
              colorScheme="primary"
              numberOfLines={3}
              placeholder={isPlaceholder}
            >
              {description}
            </Text>
          </View>
        </View>
        {footer && (
          <View paddingX={24} paddingBottom={24}>
            {footer}
          </View>
        )}
      </View>
    </LabelLink>
  )
}
