import { use, useEffect, useRef } from 'react'
import { AudioPlayerContext, useAudioPlayback } from '@/features/media/audio/AudioPlayerContext'
import { type AudioListItem, getAudioTrackingContext } from '@/features/media/audio/audioPlayerItem'
import { getAudioShare } from '@/features/media/audio/getAudioShare'
import { useShare } from '@/features/sharing/slider/useShare'
import { audioPlayer } from '@/platform/audioPlayer'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useFocusedState } from '@/tracking/observers/useFocusedState'
import { useInViewListener } from '@/tracking/observers/useInViewObserver'
import {
  AudioStoryCard,
  AudioStoryCardFooter,
  type AudioStoryCardFooterEvent,
  useUikit,
} from '@/uikit'

interface Props {
  audioItem: AudioListItem
  /** The index of the card's row in the list. */
  index: number
  noPadding?: boolean
}

/** The card of an audio story, with a player and buttons to share it. Its title opens the story's page. */
export function AudioStoryCardView({ audioItem, index, noPadding }: Props) {
  const { id, imageURL, duration, description } = audioItem
  const { toCDN } = useUikit()
  const { setAudioItem, showMiniPlayer, hideMiniPlayer } = use(AudioPlayerContext)
  const { isLoaded, isPlaying, isStarted, getPosition } = useAudioPlayback(id)
  const isFocused = useFocusedState()
  const card = CardTypes.AUDIO_STORY
  const share = useShare({ ...getAudioShare(audioItem), trackingData: { card } })
  const { trackEvent } = useTracking({
    card,
    context: { ...getAudioTrackingContext(audioItem), duration },
  })
  const trackWithPosition = (name: string) =>
    trackEvent({ name, context: { audio_time: getPosition() } })

  useEffect(() => {
    if (isStarted && isFocused) showMiniPlayer(true)
  }, [isStarted, isFocused, showMiniPlayer])

  // The id, not a boolean, because a recycled card goes on to show another story.
  const visibleID = useRef<string>(undefined)
  useInViewListener({
    index,
    onInviewChanged(isInView) {
      if (isInView && visibleID.current !== id)
        trackWithPosition(EventTypes.SCROLL_VIEW_AUDIO_STORY)
      visibleID.current = isInView ? id : undefined
    },
  })

  const startPlayback = () => {
    setAudioItem(audioItem)
    // Called before the sound starts, because this card may unmount while a slow file is still loading.
    showMiniPlayer()
  }
  const handleFooterPress = (event: AudioStoryCardFooterEvent) => {
    if (event.type !== 'click_share') {
      if (isLoaded) audioPlayer.toggle()
      else startPlayback()
      trackWithPosition(isPlaying ? EventTypes.CLICK_PAUSE : EventTypes.CLICK_PLAY)
    } else if (event.shareTo === 'more') share.showModalSlider()
    else share.shareActionHandler(event.shareTo === 'whatsapp' ? 'WHATSAPP' : 'INSTAGRAM')
  }

  const media = { ...audioItem, imageUrl: toCDN(imageURL, 'best', 300), lastPosition: 0 }
  return (
    <>
      <AudioStoryCard
        variant="regular"
        noPadding={noPadding}
        media={media}
        path={`/audio-story/${id}`}
        description={description}
        footer={
          <AudioStoryCardFooter isPlaying={isPlaying} media={media} onClick={handleFooterPress} />
        }
        onClick={() => {
          if (!isLoaded) setAudioItem(audioItem)
          hideMiniPlayer(true)
        }}
      />
      {share.instagramStoriesShareModalSlider}
      {share.shareModalSlider}
    </>
  )
}
