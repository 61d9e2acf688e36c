import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { AudioStoryCover } from './AudioStoryCover'
import type { AudioStoryCardProps } from './audioStoryTypes'

export function RegularAudioStoryCard(props: AudioStoryCardProps) {
  const { media, description, footer, path, onClick, noPadding, configs } = props
  const isPlaceholder = configs?.has('PLACEHOLDER')
  return (
    <LabelLink
      to={path}
      opacity={activeOpacity}
      onClick={() => onClick?.(media, path, description)}
      aria-hidden={isPlaceholder}
    >
      <View
        // With `noPadding` the card is inside another box. A background of its own could differ from that of the box in
        // the dark theme.
        backgroundColorScheme={noPadding ? undefined : 'primary'}
        padding={noPadding ? undefined : [20, 24]}
        qaTag="regular-audio-story-card"
      >
        <View flexDirection="row" flexAlignItems="center">
          <AudioStoryCover
            media={media}
            isPlaceholder={isPlaceholder}
            pictureWidth={360}
            width={120}
            height={69}
            rounded
            badgePadding={[2, 6]}
          />
          <View flex={1} marginLeft={12}>
            <Text
              qaTag="audio-story-card-title"
              size="small"
              fontWeight="bold"
              colorScheme="primary"
              placeholder={isPlaceholder}
            >
              {media.title}
            </Text>
          </View>
        </View>
        <View marginTop={12} marginBottom={footer ? 16 : 0}>
          <Text
            qaTag="audio-story-card-description"
            size="micro"
            family="serif"
            colorScheme="primary"
            numberOfLines={3}
            placeholder={isPlaceholder}
          >
            {description}
          </Text>
        </View>
        {footer}
      </View>
    </LabelLink>
  )
}
