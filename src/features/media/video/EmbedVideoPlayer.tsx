import { useEffect, useEffectEvent } from 'react'
import { ActivityIndicator } from 'react-native'
import type { DataError } from '@/core/data/errors'
import type { Video } from '@/core/data/types'
import { RetryButton } from '@/shell/RetryButton'
import { CardNames, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text, View } from '@/uikit'
import { type AdSettings, ImaVideoPlayer, type PlayerEvent } from './ImaVideoPlayer'
import { useVideo } from './useVideo'

interface Props {
  id: string
  /** A wide box, or one with the video's own aspect ratio. */
  variant?: 'default' | 'fit-aspect-ratio'
  /** Ignored unless the video's `enableAds` is true. */
  ad?: AdSettings
  /** When it changes, the video stops and its poster is shown again, as after leaving the screen. */
  playerID?: string
  onEventHandler?: (actionName: PlayerEvent) => void
}

/** A video from the app's own server inside a page, with its ads and tracking events. */
export function EmbedVideoPlayer({ id, variant, ad, playerID, onEventHandler }: Props) {
  const {
    video: loadedVideo,
    loading,
    error,
    refreshURL,
    retry,
  } = useVideo(id, 'cache-and-network')
  // A cached video is shown at once, but not after an error from the server.
  const video = error?.graphQLErrors ? undefined : loadedVideo
  const { trackEvent } = useTracking({
    context: { card_name: CardNames.EMBED_VIDEO, video_id: id },
  })

  const trackImpression = useEffectEvent(() => {
    if (video)
      trackEvent({ name: EventTypes.SCROLL_VIEW_VIDEO, context: getTrackingContext(video) })
  })
  const loadedID = video?.id
  useEffect(() => {
    if (loadedID) trackImpression()
  }, [loadedID])

  const handleEvent = (played: Video, action: PlayerEvent, seconds: number) => {
    onEventHandler?.(action)
    const { live, duration } = getTrackingContext(played)
    const isAd = action.startsWith('AD ')
    const context = isAd ? { live } : { live, video_time: Math.ceil(seconds), duration }
    trackEvent({ name: events[action], context })
  }

  const { width, height } = (variant === 'fit-aspect-ratio' && video) || {}
  return (
    <View
      backgroundColor="black"
      borderRadius={6}
      overflow="hidden"
      flexJustifyContent="center"
      style={{ aspectRatio: width && height ? width / height : 16 / 9 }}
    >
      {video ? (
        <ImaVideoPlayer
          key={`${id} ${playerID}`}
          video={video}
          refreshURL={refreshURL}
          ad={video.enableAds ? ad : undefined}
          handler={(action, seconds) => handleEvent(video, action, seconds)}
        />
      ) : loading ? (
        <ActivityIndicator size="large" color="white" />
      ) : (
        <View flexAlignItems="center" style={{ gap: 12 }}>
          <Text color="white" textAlign="center">{`Video Error: ${getMessage(error)}`}</Text>
          <RetryButton onRetry={retry} />
        </View>
      )}
    </View>
  )
}

const getTrackingContext = ({ stream, duration }: Video) => ({
  live: stream ? 'yes' : 'no',
  duration,
})

const events: Record<PlayerEvent, string> = {
  PLAYING: EventTypes.PLAY_VIDEO,
  PAUSED: EventTypes.PAUSE_VIDEO,
  ENDED: EventTypes.END_OF_VIDEO,
  MUTED: EventTypes.CLICK_MUTE,
  UNMUTED: EventTypes.CLICK_UNMUTE,
  WATCHING: EventTypes.USER_WATCH_VIDEO,
  RESUME: EventTypes.PLAY_VIDEO_AFTER_ADS,
  'SEEKED FORWARD': EventTypes.CLICK_FAST_FORWARD,
  'SEEKED BACKWARD': EventTypes.CLICK_FAST_BACKWARD,
  'AD STARTED': EventTypes.ADS_STARTED,
  'AD CLICKED': EventTypes.ADS_CLICKED,
  'AD SKIPPED': EventTypes.ADS_SKIPPED,
  'AD STOPPED': EventTypes.ADS_STOPPED,
}

/** The server prefixes its messages with the names of services, separated by colons. The reason comes last. */
const getMessage = (error?: DataError) =>
  error?.graphQLErrors
    ?.map(({ extensions, message }) =>
      String(extensions?.message ?? message)
        .split(':')
        .at(-1),
    )
    .join(',') || 'Unknown Error'
