import { Icon } from '../../core/primitives/Icon'
import type { IconSize } from '../../core/primitives/iconSizes'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Space } from '../../core/primitives/Space'
import { TouchMargin } from '../../core/primitives/TouchMargin'
import { TouchShield } from '../../core/primitives/TouchShield'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import type { AudioStoryPlayerEvent } from './audioStoryTypes'
import type { ControlFlag } from './controlConfigMap'

export interface AudioStoryPlayerControlsProps {
  isPlaying?: boolean
  /** Without any flag there is only an enabled play button. */
  configs?: ReadonlySet<ControlFlag>
  controlGap?: number
  /** In seconds, as is `seekForwardValue`. */
  seekBackwardValue?: number
  seekForwardValue?: number
  playIconBGColor?: PaletteName
  playIconColor?: PaletteName
  playIconPadding?: number
  playIconSize?: IconSize
  onEventChange?: (event: AudioStoryPlayerEvent) => void
}

interface Control {
  /** The button's flags end with this name, for example "SHOW NEXT" and "DISABLE NEXT". */
  name: 'PREV' | 'SEEK BACKWARD' | 'PLAY' | 'SEEK FORWARD' | 'NEXT'
  qaTag: string
  icon: string
  event: AudioStoryPlayerEvent
}

/** The buttons of a player: previous, seek backward, play, seek forward and next. */
export function AudioStoryPlayerControls(props: AudioStoryPlayerControlsProps) {
  const { configs, controlGap = 24, playIconPadding = 8, playIconSize, onEventChange } = props
  const { audioStoryPlayer } = useTheme()
  const shown = getControls(props).filter(
    ({ name }) => name === 'PLAY' || configs?.has(`SHOW ${name}`),
  )
  return (
    <Space direction="horizontal" size={controlGap} flexAlignItems="center">
      {shown.map(({ name, qaTag, icon, event }) => {
        if (configs?.has('PLACEHOLDER')) return <Dot key={name} />
        const isDisabled = configs?.has(`DISABLE ${name}`)
        return (
          <TouchShield key={name}>
            <LabelLink
              qaTag={qaTag}
              opacity={0.5}
              disabled={isDisabled}
              onClick={() => onEventChange?.(event)}
            >
              {name === 'PLAY' ? (
                <View
                  opacity={isDisabled ? 0.5 : 1}
                  padding={playIconPadding}
                  borderRadius={100}
                  backgroundColor={props.playIconBGColor ?? audioStoryPlayer.controlIconPrimary}
                >
                  <Icon
                    name={icon}
                    size={playIconSize}
                    tintColor={props.playIconColor ?? audioStoryPlayer.controlIconSecondary}
                  />
                </View>
              ) : (
                <Icon
                  name={icon}
                  tintColor={audioStoryPlayer.controlIconPrimary}
                  opacity={isDisabled ? 0.5 : 1}
                />
              )}
              <TouchMargin x={10} y={10} />
            </LabelLink>
          </TouchShield>
        )
      })}
    </Space>
  )
}

function getControls(props: AudioStoryPlayerControlsProps): Control[] {
  const { isPlaying, seekBackwardValue = 5, seekForwardValue = 5 } = props
  const play = isPlaying ? 'pause' : 'play'
  return [
    {
      name: 'PREV',
      qaTag: 'audio-story-prev',
      icon: 'player-back',
      event: { type: 'backward' },
    },
    {
      name: 'SEEK BACKWARD',
      qaTag: 'audio-story-seek-backward',
      icon: 'backward-5s',
      event: { type: 'seek_backward', value: seekBackwardValue },
    },
    { name: 'PLAY', qaTag: `audio-story-${play}-button`, icon: play, event: { type: play } },
    {
      name: 'SEEK FORWARD',
      qaTag: 'audio-story-seek-forward',
      icon: 'forward-5s',
      event: { type: 'seek_forward', value: seekForwardValue },
    },
    {
      name: 'NEXT',
      qaTag: 'audio-story-next',
      icon: 'player-next',
      event: { type: 'forward' },
    },
  ]
}

function Dot() {
  const { common } = useTheme()
  return (
    <View width={24} height={24} borderRadius={12} backgroundColor={common.component.placeholder} />
  )
}
