/*
 * Shows an audio item in a small card and turns the card's events into playback, navigation and
 * tracking. The playing state comes in through AudioPlayerContext, while a press goes straight to
 * audioPlayer. The parent decides with showPlayer whether the card is wanted. useSlide animates
 * the change, keeps the card mounted until the way out has ended, and then reports back through
 * onFinishedHideAnimation.
 */
import { use, useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { audioPlayer } from '@/platform/audioPlayer'
import { useWindowSize } from '@/platform/window'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { AudioStoryPlayer, type AudioStoryPlayerEvent, colors, useTheme, useUikit } from '@/uikit'
import { AudioPlayerContext } from './AudioPlayerContext'
import { type AudioPlayerItem, getAudioTrackingContext } from './audioPlayerItem'

interface Props {
  audioItem: AudioPlayerItem
  showPlayer: boolean
  onClose: () => void
  onFinishedHideAnimation: () => void
}

const SLIDING_TIME = 500

/** Slides in from the right edge, above the tab bar and the floating buttons. */
export function MiniAudioPlayerView({ audioItem, showPlayer, ...props }: Props) {
  const { playingState, duration, getPosition } = use(AudioPlayerContext)
  const { isPlaying } = playingState
  const { toCDN } = useUikit()
  const shadow = colors[useTheme().common.component.text]
  // The height sets the lower edge of the lane. A window 800 high gives min(638, 600) = 600, one
  // 600 high gives min(438, 450) = 438. The two limits meet at 648.
  const { width, height } = useWindowSize()
  const { visibility, isMounted } = useSlide(showPlayer, props.onFinishedHideAnimation)
  // While the context's duration is 0, the tracked duration is 0 too. After that it is the item's
  // own duration, not the player's.
  const { trackEvent } = useTracking({
    card: CardTypes.MINI_PLAYER,
    context: { ...getAudioTrackingContext(audioItem), duration: duration && audioItem.duration },
  })
  // Must stay below all hooks, because React needs the same hooks in the same order on every
  // render.
  if (!isMounted) return null

  const trackWithPosition = (name: string) =>
    trackEvent({ name, context: { audio_time: getPosition() } })
  const handlePlayerEvent = ({ type }: AudioStoryPlayerEvent) => {
    if (type === 'play' || type === 'pause') {
      audioPlayer.toggle()
      // isPlaying still has the value from before the toggle, so a press during playback counts as
      // a pause.
      trackWithPosition(isPlaying ? EventTypes.CLICK_PAUSE : EventTypes.CLICK_PLAY)
    } else if (type === 'close') {
      props.onClose()
      trackWithPosition(EventTypes.CLICK_CLOSE)
    } else if (type === 'click_title' || type === 'click_player') {
      RouteNavigationService.navigationRef.navigate('DetailAudioStory', { id: audioItem.id })
    }
  }

  // In a window 400 wide, a visibility of 0 moves the card 400 to the right, 0.25 moves it 300,
  // and 1 leaves it in place.
  const translateX = visibility.interpolate({ inputRange: [0, 1], outputRange: [width, 0] })
  // The appended digits are the alpha channel (33 is 20 %, 1a about 10 %, 14 about 8 %), so the
  // colour must be a six-digit hex value.
  const boxShadow = `0 0 1px ${shadow}33, 0 2px 6px ${shadow}1a, 0 8px 20px ${shadow}14`
  return (
    <View style={[styles.lane, { height: getLowerEdge(height) }]} pointerEvents="box-none">
      <Animated.View
        style={[styles.card, { boxShadow, opacity: visibility, transform: [{ translateX }] }]}
      >
        <AudioStoryPlayer
          variant="mini"
          isPlaying={isPlaying}
          controlGap={14}
          media={{
            ...audioItem,
            imageUrl: toCDN(audioItem.imageURL, 'best', 300, [1, 1]),
            duration: duration || audioItem.duration,
          }}
          onEventChange={handlePlayerEvent}
        />
      </Animated.View>
    </View>
  )
}

function useSlide(isShown: boolean, onHidden: () => void) {
  // Starts at 0 even if the card is shown at once, so the first appearance slides in as well.
  const [visibility] = useState(() => new Animated.Value(0))
  const [isMounted, setMounted] = useState(isShown)
  // Setting the state during rendering mounts the card before the effect starts its slide. The
  // check on isMounted prevents an endless loop.
  if (isShown && !isMounted) setMounted(true)
  // An effect event sees the latest onHidden without being a dependency. Otherwise a new callback
  // from the parent would restart the animation.
  const finishHiding = useEffectEvent(() => {
    setMounted(false)
    onHidden()
  })
  useEffect(() => {
    const slide = Animated.timing(visibility, {
      toValue: isShown ? 1 : 0,
      duration: SLIDING_TIME,
      easing: Easing.ease,
      useNativeDriver: true,
    })
    // A stopped animation reports finished as false, so a card that is shown again on its way out
    // isn't unmounted.
    slide.start(({ finished }) => finished && !isShown && finishHiding())
    return () => slide.stop()
  }, [isShown, visibility])
  return { visibility, isMounted }
}

/**
 * The distance in points from the top of the window to the mini player's lower edge. The last 162 points of the window
 * are left for the tab bar and the floating buttons. The search button of the default interface begins at 75 % of the
 * window's height.
 */
const getLowerEdge = (height: number) => Math.min(height - 162, height * 0.75)

const styles = StyleSheet.create({
  // Clips the card while it slides out. Otherwise a browser would let the reader scroll to it.
  lane: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    zIndex: 999,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  card: { borderRadius: 12 },
})
