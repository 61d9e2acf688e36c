import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { AudioStoryPlayerControls } from './AudioStoryPlayerControls'
import type { AudioStoryPlayerProps } from './audioStoryTypes'
import { controlFlagsIn } from './controlConfigMap'

/** The player of an audio story that the editors have picked. It is black in every theme. */
export function EditorsPickAudioStoryPlayer(props: AudioStoryPlayerProps) {
  const { media, isPlaying = false, configs, onEventChange } = props
  const placeholder = configs?.has('PLACEHOLDER')
  const flags = controlFlagsIn(configs).filter(
    flag => flag === 'DISABLE PLAY' || flag === 'PLACEHOLDER',
  )
  return (
    <LabelLink
      qaTag="editors-pick-audio-story-player"
      opacity={activeOpacity}
      onClick={() => onEventChange?.({ type: 'click_player' })}
    >
      <View
        flexDirection="row"
        flexAlignItems="center"
        backgroundColor="black"
        borderRadius={12}
        paddingX={16}
        paddingY={12}
      >
        <Icon name="headphones" tintColor="white" />
        <View flex={1} marginX={12}>
          <LabelLink
            opacity={activeOpacity}
            onClick={() => onEventChange?.({ type: 'click_title' })}
          >
            <Text
              qaTag="audio-story-title"
              size="small"
              fontWeight="bold"
              color="white"
              numberOfLines={1}
              placeholder={placeholder}
            >
              {media.title}
            </Text>
          </LabelLink>
          <Text
            qaTag="audio-story-author"
            size="micro"
            color="gray30"
            numberOfLines={1}
            placeholder={placeholder}
          >
            {media.author}
          </Text>
        </View>
        <AudioStoryPlayerControls
          isPlaying={isPlaying}
          configs={new Set(flags)}
          playIconBGColor="cyanDark"
          playIconColor="white"
          playIconSize="m-small"
          playIconPadding={7}
          onEventChange={onEventChange}
        />
      </View>
    </LabelLink>
  )
}
