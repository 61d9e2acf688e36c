import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { useStackNavigation } from '@/navigation/routes'
import { audioPlayer } from '@/platform/audioPlayer'
import { useAppState } from '@/shell/useAppState'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useFocusedState } from '@/tracking/observers/useFocusedState'
import { useInViewListener } from '@/tracking/observers/useInViewObserver'
import { AudioStoryPlayer, type AudioStoryPlayerEvent } from '@/uikit'
import { AudioPlayerContext, useAudioPlayback } from '../../audio/AudioPlayerContext'
import { type AudioPlayerItem, getAudioTrackingContext } from '../../audio/audioPlayerItem'

interface Props {
  /** The index of the player's section in the page's list. */
  index: number
  audioItem: AudioPlayerItem
  /** The previous and next items from the page's query, used while the player has another story. */
  nextAudioItem: AudioPlayerItem | null
  prevAudioItem: AudioPlayerItem | null
}

export function FullAudioPlayer({ index, audioItem, ...pageItems }: Props) {
  const navigation = useStackNavigation()
  const playerContext = use(AudioPlayerContext)
  const { isLoaded, isCurrent, isPlaying, getPosition, ...playback } = useAudioPlayback(
    audioItem.id,
  )
  const isFocused = useFocusWithPlayer(audioItem)
  const [position, setPosition] = usePosition(isCurrent && isFocused)
  // Quick taps on "forward" can arrive before React renders the position after the first.
  const newestPosition = useRef(position)
  useLayoutEffect(() => {
    newestPosition.current = position
  }, [position])
  useMiniPlayerOutOfView(index, audioItem.id, isFocused)
  const duration = playback.duration || audioItem.duration
  const { nextAudioItem, prevAudioItem } = isCurrent ? playerContext : pageItems

  const { trackEvent } = useTracking({
    card: CardTypes.DETAIL_PLAYER,
    context: {
      ...getAudioTrackingContext(audioItem),
      duration: playback.duration && audioItem.duration,
    },
  })
  const trackWithPosition = (name: string) =>
    trackEvent({ name, context: { audio_time: getPosition() } })
  const trackToggle = () =>
    trackWithPosition(isPlaying ? EventTypes.CLICK_PAUSE : EventTypes.CLICK_PLAY)

  const seek = (seconds: number) => {
    if (!isCurrent) return
    const target = Math.min(Math.max(0, seconds), duration)
    audioPlayer.seek(target)
    newestPosition.current = target
    setPosition(target)
  }
  const openItem = (neighbour: AudioPlayerItem | null) => {
    if (!neighbour) return
    playerContext.setAudioItem(neighbour)
    navigation.navigate('DetailAudioStory', { id: neighbour.id })
  }

  const handlePlayerEvent = (event: AudioStoryPlayerEvent) => {
    switch (event.type) {
      case 'play':
      case 'pause':
        trackToggle()
        return isLoaded ? audioPlayer.toggle() : playerContext.setAudioItem(audioItem)
      case 'seek_to':
        return seek(event.value)
      case 'seek_forward':
        trackWithPosition(EventTypes.CLICK_FAST_FORWARD)
        return seek(newestPosition.current + event.value)
      case 'seek_backward':
        trackWithPosition(EventTypes.CLICK_REWIND)
        return seek(newestPosition.current - event.value)
      case 'forward':
        trackEvent({ name: EventTypes.NEXT_AUDIO })
        return isCurrent ? playerContext.playNextAudioItem() : openItem(nextAudioItem)
      case 'backward':
        trackToggle()
        trackEvent({ name: EventTypes.PREVIOUS_AUDIO })
        return isCurrent ? playerContext.playPrevAudioItem() : openItem(prevAudioItem)
    }
  }

  const configs = new Set([
    ...(isCurrent ? [] : ['DISABLE SEEK BACKWARD', 'DISABLE SEEK FORWARD', 'DISABLE SEEK BAR']),
    ...(nextAudioItem ? [] : ['DISABLE NEXT']),
    ...(prevAudioItem ? [] : ['DISABLE PREV']),
  ])
  return (
    <AudioStoryPlayer
      variant="regular"
      isPlaying={isPlaying}
      media={{ ...audioItem, duration, lastPosition: isCurrent ? position : 0 }}
      configs={configs}
      onEventChange={handlePlayerEvent}
    />
  )
}

/**
 * Whether the page is focused and the app in the foreground. Also starts the page's story on mount, unless the player
 * has it already. If the player has moved to another story while the app was in the background, the page changes to
 * that story.
 */
function useFocusWithPlayer(item: AudioPlayerItem) {
  const navigation = useStackNavigation()
  const { loadedID, setAudioItem } = use(AudioPlayerContext)
  const [wasAway, setWasAway] = useState(false)
  // Only the focused page changes to the new story. The pages below it in the stack keep theirs.
  const onAppActive = () => setWasAway(navigation.isFocused())
  const isInForeground = useAppState({ onAppActive }) === 'active'
  const isFocused = useFocusedState() && isInForeground

  const playOnMount = useEffectEvent(() => isFocused && loadedID !== item.id && setAudioItem(item))
  useEffect(() => void playOnMount(), [])

  useEffect(() => {
    if (!isFocused || !wasAway) return
    setWasAway(false)
    if (loadedID && loadedID !== item.id) navigation.navigate('DetailAudioStory', { id: loadedID })
  }, [isFocused, wasAway, loadedID, item.id, navigation])
  return isFocused
}

/** Returns the position in whole seconds, so that the player re-renders only once a second. */
function usePosition(isListening: boolean) {
  const [position, setPosition] = useState(0)
  useEffect(() => {
    if (!isListening) return
    const stop = audioPlayer.onEvent(event => {
      if (event.name === 'currentTime') setPosition(Math.floor(event.currentTime))
    })
    audioPlayer.sync()
    return stop
  }, [isListening])
  return [position, setPosition] as const
}

/** Shows the mini player while the full one isn't visible. */
function useMiniPlayerOutOfView(index: number, id: string, isFocused: boolean) {
  const { showMiniPlayer, hideMiniPlayer, playingState, loadedID, audioItem } =
    use(AudioPlayerContext)
  const { isCurrent, isStarted } = useAudioPlayback(id)
  const [isInView, setInView] = useState(true)
  useInViewListener({ index, onInviewChanged: setInView })

  useEffect(() => {
    if (!isFocused || !isCurrent) return
    if (isInView) hideMiniPlayer(true)
    else if (isStarted) showMiniPlayer(true)
  }, [isFocused, isCurrent, isInView, isStarted, hideMiniPlayer, showMiniPlayer])

  // Also shows the mini player if a story is about to start, which would otherwise play without any controls.
  const showMiniPlayerOnBlur = useEffectEvent(() => {
    const isStarting = loadedID !== null && loadedID !== audioItem?.id
    if (playingState.isStarted || playingState.isPlaying || isStarting) showMiniPlayer()
  })
  useEffect(() => (isFocused ? () => showMiniPlayerOnBlur() : undefined), [isFocused])
}
