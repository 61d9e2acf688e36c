import { useEffect, useState } from 'react'
import type { ViewStyle } from 'react-native'
import Animated, { type CSSStyle } from 'react-native-reanimated'
import { useWindowSize } from '@/platform/window'
import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { TouchShield } from '../../core/primitives/TouchShield'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { AudioStoryPlayerControls } from './AudioStoryPlayerControls'
import type { AudioStoryPlayerEvent, AudioStoryPlayerProps } from './audioStoryTypes'
import { controlFlagsIn } from './controlConfigMap'
import { Marquee } from './Marquee'

const expandDuration = 500
/** The width of everything beside the title, including the margins around the player. */
const CONTROLS_WIDTH = 190

/** A floating player, which can be collapsed to its chevron and its play button. */
export function MiniAudioStoryPlayer(props: AudioStoryPlayerProps) {
  const { media, configs, controlGap = 24, onEventChange } = props
  const { common } = useTheme()
  const textColor = colors[common.component.text]
  const { width } = useWindowSize()
  const titleWidth = Math.min(width / 2, width - CONTROLS_WIDTH)
  const [isExpanded, setExpanded] = useState(false)
  const isTitleScrolling = useIsTitleScrolling(isExpanded)
  const send = (type: SimpleEvent) => onEventChange?.({ type })

  const toggle = () => {
    setExpanded(!isExpanded)
    send(isExpanded ? 'fold_player' : 'unfold_player')
  }
  const isCloseDisabled = configs?.has('DISABLE CLOSE')
  return (
    <LabelLink
      qaTag="mini-audio-story-player"
      // Not `disabled`, because for a screen reader the controls inside would then be disabled, too.
      opacity={isExpanded ? activeOpacity : 1}
      onClick={() => isExpanded && send('click_player')}
    >
      <View
        flexDirection="row"
        flexAlignItems="center"
        borderRadius={12}
        backgroundColorScheme="primary"
      >
        <LabelLink
          qaTag={`audio-story-${isExpanded ? 'collapse' : 'expand'}-player-button`}
          onClick={toggle}
          style={{ paddingVertical: 12, paddingLeft: 12, paddingRight: controlGap }}
        >
          <Icon name={isExpanded ? 'chevron-next' : 'chevron-back'} hexTintColor={textColor} />
        </LabelLink>
        <Animated.View
          style={[
            expandTransition,
            isExpanded ? { width: titleWidth, marginRight: controlGap } : { width: 0 },
          ]}
        >
          <LabelLink
            key={media.title}
            opacity={activeOpacity}
            disabled={!isExpanded}
            onClick={() => send('click_title')}
          >
            <Marquee
              qaTag="audio-story-title"
              size="micro"
              fontWeight="medium"
              width={titleWidth}
              pointsPerSecond={45}
              placeholder={configs?.has('PLACEHOLDER')}
              isScrolling={isTitleScrolling && !configs?.has('PLACEHOLDER')}
            >
              {media.title ?? ''}
            </Marquee>
          </LabelLink>
        </Animated.View>
        <View marginRight={12}>
          <AudioStoryPlayerControls
            isPlaying={props.isPlaying}
            controlGap={controlGap}
            configs={new Set(controlFlagsIn(configs))}
            playIconSize="x-small"
            playIconPadding={6}
            onEventChange={onEventChange}
          />
        </View>
        <Animated.View
          style={[
            expandTransition,
            isExpanded ? { width: 40, opacity: 1 } : { width: 0, opacity: 0 },
          ]}
        >
          <TouchShield>
            <LabelLink
              qaTag="audio-story-close-player-button"
              disabled={isCloseDisabled}
              onClick={() => send('close')}
              style={{ paddingVertical: 12, paddingRight: 12, opacity: isCloseDisabled ? 0.8 : 1 }}
            >
              <Icon name="close" hexTintColor={textColor} />
            </LabelLink>
          </TouchShield>
        </Animated.View>
      </View>
    </LabelLink>
  )
}

type SimpleEvent = Extract<
  AudioStoryPlayerEvent['type'],
  'click_player' | 'click_title' | 'fold_player' | 'unfold_player' | 'close'
>

const expandTransition: CSSStyle<ViewStyle> = {
  overflow: 'hidden',
  transitionProperty: ['width', 'marginRight', 'opacity'],
  transitionDuration: expandDuration,
}

/** A long title starts to scroll a moment after the player has been expanded. */
function useIsTitleScrolling(isExpanded: boolean) {
  const [isScrolling, setScrolling] = useState(false)
  useEffect(() => {
    if (!isExpanded) return
    const timer = setTimeout(() => setScrolling(true), expandDuration + 300)
    return () => {
      clearTimeout(timer)
      setScrolling(false)
    }
  }, [isExpanded])
  return isScrolling
}
