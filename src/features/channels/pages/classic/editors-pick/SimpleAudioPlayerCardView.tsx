/*
 * Connects an audio story's card to the shared playback, reports what the reader does with it, and
 * decides when the mini player shows. The card holds no playback state: it reads that from
 * `useAudioPlayback` and changes it by loading its item through the context or by toggling
 * `audioPlayer`. Whether the row is in view feeds both the impression event and the mini player.
 */
import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { AudioPlayerContext, useAudioPlayback } from '@/features/media/audio/AudioPlayerContext'
import type { AudioPlayerItem } from '@/features/media/audio/audioPlayerItem'
import { useStackNavigation } from '@/navigation/routes'
import { audioPlayer } from '@/platform/audioPlayer'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'
import { useInViewObserver } from '@/tracking/observers/useInViewObserver'
import { AudioStoryPlayer } from '@/uikit'

interface Props {
  /** The index of the player's row in its section, by which `useInViewObserver` finds out whether it is in view. */
  index: number
  audioItem: AudioPlayerItem
  trackingData?: TrackingPart
}

/**
 * The player for a topic's audio story. The mini player is hidden while this one is in view and its audio has started.
 * Otherwise the mini player shows the loaded audio, if there is any.
 */
export function SimpleAudioPlayerCardView({ index, audioItem, trackingData }: Props) {
  const { id, title, author, imageURL, topicId } = audioItem
  const navigation = useStackNavigation()
  const { setAudioItem } = use(AudioPlayerContext)
  const playback = useAudioPlayback(id)
  // The item's own duration stands in while playback reports none or 0.
  const duration = playback.duration || audioItem.duration
  const { trackEvent } = useTracking(trackingData)
  const track = (name: string) =>
    trackEvent({
      name,
      card: CardTypes.AUDIO_STORY,
      context: {
        source: topicId,
        audio_story_id: id,
        additionalInfo: topicId,
        duration,
        audio_time: playback.getPosition(),
      },
    })

  const { inView } = useInViewObserver({ index })
  // An effect event sees the latest values without being a dependency. The impression is thus sent
  // when the row comes into view, and not again when the duration changes.
  const trackImpression = useEffectEvent(() => track(EventTypes.SCROLL_VIEW_AUDIO_STORY))
  useEffect(() => {
    if (inView) trackImpression()
  }, [inView])
  useMiniPlayer(id, inView)

  const start = () => {
    setAudioItem(audioItem)
    track(EventTypes.CLICK_PLAY)
  }
  const toggle = () => {
    audioPlayer.toggle()
    track(playback.isPlaying ? EventTypes.CLICK_PAUSE : EventTypes.CLICK_PLAY)
  }
  return (
    <AudioStoryPlayer
      variant="editors_pick"
      media={{ title, author, imageUrl: imageURL, duration, lastPosition: 0 }}
      isPlaying={playback.isPlaying}
      onEventChange={({ type }) => {
        // `audioPlayer.toggle()` names no item, so it runs only if this story is the current one.
        // Otherwise any event loads this story first. An event other than play or pause also opens
        // the story's page, and doesn't toggle a story that is already current.
        const isControl = type === 'play' || type === 'pause'
        if (!playback.isCurrent) start()
        else if (isControl) toggle()
        if (!isControl) navigation.navigate('DetailAudioStory', { id })
      }}
    />
  )
}

function useMiniPlayer(id: string, inView: boolean) {
  const { loadedID, showMiniPlayer, hideMiniPlayer } = use(AudioPlayerContext)
  const { isStarted } = useAudioPlayback(id)
  const isFocused = useIsFocused()
  const isPlayingHere = inView && isStarted
  useEffect(() => {
    if (!isFocused) return
    if (isPlayingHere) hideMiniPlayer()
    else if (loadedID) showMiniPlayer()
  }, [isFocused, isPlayingHere, loadedID, showMiniPlayer, hideMiniPlayer])
  useEffect(() => {
    if (!isFocused) return
    // Runs when the page loses focus or unmounts, among others. The player is asked at that moment
    // whether this story is still loaded.
    return () => {
      if (audioPlayer.itemId() === id) showMiniPlayer()
    }
  }, [isFocused, id, showMiniPlayer])
}
