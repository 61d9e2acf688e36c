import { useEffect, useEffectEvent, useRef, useState } from 'react'
import Animated from 'react-native-reanimated'
import type { Video } from '@/core/data/types'
import type { InternalVideoProps } from '@/features/media/video/InternalVideo'
import { useVideo } from '@/features/media/video/useVideo'
import type { VideoHandle } from '@/platform/video'
import { t } from '@/shell/texts'
import { BaseButton, Button, Spinner, Text, View } from '@/uikit2'
import { VideoCover } from './VideoCover'
import { VideoPlayer } from './VideoPlayer'

interface InternalVideoPlayerConfigs {
  /** Starts to play when it mounts, without the cover. */
  autoPlay?: boolean
  /** Shows the cover again whenever the video is paused. A press on the video pauses it. */
  showCoverOnPause?: boolean
  hideControl?: boolean
  hideDuration?: boolean
  durationBottom?: number
  paused?: boolean
}

interface Props {
  videoID: string
  configs?: InternalVideoPlayerConfigs
  onVideoDataLoaded?: (video: Video) => void
}

/** One of the platform's own videos, behind a cover until the reader plays it. */
export function InternalVideoPlayer({ videoID, configs = {}, onVideoDataLoaded }: Props) {
  const { video, loading, refreshURL, retry } = useVideo(videoID)
  const reportVideo = useEffectEvent((loaded: Video) => onVideoDataLoaded?.(loaded))
  useEffect(() => {
    if (video) reportVideo(video)
  }, [video])

  if (video) return <CoveredPlayer video={video} refreshURL={refreshURL} configs={configs} />
  return (
    <View
      width="100%"
      padding={20}
      flexAlignItems="center"
      flexJustifyContent="center"
      backgroundColorScheme="secondary"
      style={{ aspectRatio: 16 / 9 }}
    >
      {loading ? (
        <Spinner />
      ) : (
        <View flexAlignItems="center" flexGap={8}>
          <Text textAlign="center">Video tidak dapat diputar</Text>
          <Button size="small" onClick={retry}>
            {t('common:try-reloading', 'Coba muat ulang')}
          </Button>
        </View>
      )}
    </View>
  )
}

interface CoveredPlayerProps extends Pick<InternalVideoProps, 'refreshURL'> {
  video: Video
  configs: InternalVideoPlayerConfigs
}

function CoveredPlayer({ video, refreshURL, configs }: CoveredPlayerProps) {
  const { autoPlay = false, showCoverOnPause = false, hideControl, paused } = configs
  const { hideDuration, durationBottom } = configs
  const player = useRef<VideoHandle>(null)
  const hasEnded = useRef(false)
  const [isMounted, setIsMounted] = useState(autoPlay)
  const [isPlaying, setIsPlaying] = useState(false)
  useEffect(() => setIsMounted(autoPlay), [autoPlay])

  const play = () => {
    setIsMounted(true)
    if (hasEnded.current) player.current?.seek(0)
    hasEnded.current = false
    if (!showCoverOnPause) return
    setIsPlaying(true)
    player.current?.resume()
  }

  const isCovered = showCoverOnPause ? !isPlaying : !isMounted
  return (
    <View width="100%">
      <Animated.View
        style={[
          fadeTransition,
          { opacity: isCovered ? 1 : 0, pointerEvents: isCovered ? 'auto' : 'none' },
        ]}
      >
        <VideoCover video={video} onPlay={play} />
      </Animated.View>
      <Animated.View
        style={[
          fadeTransition,
          playerLayer,
          { opacity: isCovered ? 0 : 1, pointerEvents: isCovered ? 'none' : 'auto' },
        ]}
      >
        {isMounted && (
          <VideoPlayer
            player={player}
            video={video}
            refreshURL={refreshURL}
            configs={{
              hideControl: showCoverOnPause || hideControl,
              hideDuration,
              durationBottom,
              paused,
            }}
            onPlaybackChange={playback => {
              hasEnded.current = playback === 'ENDED'
              setIsPlaying(playback === 'PLAYING')
            }}
            // Without this the cover would stay hidden if the video was still loading.
            onStop={() => setIsPlaying(false)}
            onFailure={() => {
              setIsMounted(false)
              setIsPlaying(false)
            }}
          />
        )}
        {showCoverOnPause && (
          <BaseButton
            onClick={() => {
              player.current?.pause()
              // Android's player doesn't report a pause while the video is loading or buffering. Without this the cover,
              // which has the play button, would stay hidden.
              setIsPlaying(false)
            }}
            accessibilityLabel="Jeda"
            style={fillParent}
          />
        )}
      </Animated.View>
    </View>
  )
}

const fillParent = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
const fadeTransition = { transitionProperty: 'opacity', transitionDuration: 300 } as const
const playerLayer = {
  ...fillParent,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#000000',
} as const
