import { View } from '../../core/primitives/View'
import { formatTime } from '../../core/utils/formatTime'
import { AudioStoryPlayerControls } from './AudioStoryPlayerControls'
import type { AudioStoryPlayerProps } from './audioStoryTypes'
import { controlFlagsIn } from './controlConfigMap'
import { SeekBar } from './SeekBar'

export function RegularAudioStoryPlayer(props: AudioStoryPlayerProps) {
  const { media, configs, onEventChange } = props
  const isPlaceholder = configs?.has('PLACEHOLDER')
  return (
    <View width="100%" qaTag="regular-audio-story-player">
      <SeekBar
        value={isPlaceholder ? 0 : (media.lastPosition ?? 0)}
        maxValue={isPlaceholder ? 0 : (media.duration ?? 0)}
        formatValue={formatTime}
        valueRenderPosition="below_seekbar"
        disabled={isPlaceholder || configs?.has('DISABLE SEEK BAR')}
        onEventChange={onEventChange}
      />
      <View marginTop={12} flexAlignItems="center">
        <AudioStoryPlayerControls
          isPlaying={props.isPlaying}
          controlGap={props.controlGap}
          configs={new Set([...alwaysShown, ...controlFlagsIn(configs)])}
          playIconSize="large"
          onEventChange={onEventChange}
        />
      </View>
    </View>
  )
}

const alwaysShown = ['SHOW PREV', 'SHOW SEEK BACKWARD', 'SHOW SEEK FORWARD', 'SHOW NEXT'] as const
