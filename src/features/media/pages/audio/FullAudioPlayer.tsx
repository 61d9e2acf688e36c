import { use, useEffect, useEffectEvent, useState } from 'react'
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
  /** The index of its section in the page's list. */
  index: number
  audioItem: AudioPlayerItem
  /** The previous and next items from the page's query, used while the player has another story. */
  nextAudioItem: AudioPlayerItem | null
  prevAudioItem: AudioPlayerItem | null
}

export function FullAudioPlayer({ index, audioItem, ...own }: Props) {
  const navigation = useStackNavigation()
  const holder = use(AudioPlayerContext)
  const { isLoaded, isCurrent, isPlaying, getPosition, ...playback } = useAudioPlayback(
    audioItem.id,
  )
  const isFocused = useFocusWithPlayer(audioItem)
  const [position, setPosition] = usePosition(isCurrent && isFocused)
  useMiniPlayerInstead(index, audioItem.id, isFocused)
  const duration = playback.duration || audioItem.duration
  const { nextAudioItem, prevAudioItem } = isCurrent ? holder : own

  const { trackEvent } = useTracking({
    card: CardTypes.DETAIL_PLAYER,
    context: {
      ...getAudioTrackingContext(audioItem),
      duration: playback.duration && audioItem.duration,
    },
  })
  const report = (name: string) => trackEvent({ name, context: { audio_time: getPosition() } })
  const reportToggle = () => report(isPlaying ? EventTypes.CLICK_PAUSE : EventTypes.CLICK_PLAY)

  const seek = (seconds: number) => {
    if (!isCurrent) return
    const target = Math.min(Math.max(0, seconds), duration)
    audioPlayer.seek(target)
    setPosition(target)
  }
  const open = (neighbour: AudioPlayerItem | null) => {
    if (!neighbour) return
    holder.setAudioItem(neighbour)
    navigation.navigate('DetailAudioStory', { id: neighbour.id })
  }

  const act = (event: AudioStoryPlayerEvent) => {
    switch (event.type) {
      case 'play':
      case 'pause':
        reportToggle()
        return isLoaded ? audioPlayer.toggle() : holder.setAudioItem(audioItem)
      case 'seek_to':
        return seek(event.value)
      case 'seek_forward':
        report(EventTypes.CLICK_FAST_FORWARD)
        return seek(position + event.value)
      case 'seek_backward':
        report(EventTypes.CLICK_REWIND)
        return seek(position - event.value)
      case 'forward':
        trackEvent({ name: EventTypes.NEXT_AUDIO })
        return isCurrent ? holder.playNextAudioItem() : open(nextAudioItem)
      case 'backward':
        reportToggle()
        trackEvent({ name: EventTypes.PREVIOUS_AUDIO })
        return isCurrent ? holder.playPrevAudioItem() : open(prevAudioItem)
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
      onEventChange={act}
    />
  )
}

/**
 * Whether the page is focused and the app in the foreground. Also starts the page's story on mount. If the player has
 * moved to another story while the app was in the background, the page changes to that story.
 */
function useFocusWithPlayer(item: AudioPlayerItem) {
  const navigation = useStackNavigation()
  const { loadedID, setAudioItem } = use(AudioPlayerContext)
  const [wasAway, setWasAway] = useState(false)
  // Only the focused page changes to the new story. A page below it still leads back to its own.
  const onAppActive = () => setWasAway(navigation.isFocused())
  const isInFront = useAppState({ onAppActive }) === 'active'
  const isFocused = useFocusedState() && isInFront

  const start = useEffectEvent(() => isFocused && loadedID !== item.id && setAudioItem(item))
  useEffect(() => void start(), [])

  useEffect(() => {
    if (!isFocused || !wasAway) return
    setWasAway(false)
    if (loadedID && loadedID !== item.id) navigation.navigate('DetailAudioStory', { id: loadedID })
  }, [isFocused, wasAway, loadedID, item.id, navigation])
  return isFocused
}

/** In whole seconds, so that the player re-renders only once a second. */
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
function useMiniPlayerInstead(index: number, id: string, isFocused: boolean) {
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
  const handOver = useEffectEvent(() => {
    const isStarting = loadedID !== null && loadedID !== audioItem?.id
    if (playingState.isStarted || playingState.isPlaying || isStarting) showMiniPlayer()
  })
  useEffect(() => (isFocused ? () => handOver() : undefined), [isFocused])
}
