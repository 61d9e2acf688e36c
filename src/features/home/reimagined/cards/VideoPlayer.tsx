import { type RefObject, useState } from 'react'
import type { Video as VideoRecord } from '@/core/data/types'
import { InternalVideo, type InternalVideoProps } from '@/features/media/video/InternalVideo'
import { canHidePlayButton, type VideoHandle } from '@/platform/video'
import { Badge, BaseButton, Icon, useUikit, View } from '@/uikit2'
import { getTimeDuration } from './getTimeDuration'

interface VideoPlayerConfigs {
  hideControl?: boolean
  /** Without the built-in controls a badge shows the remaining time, unless this is set. */
  hideDuration?: boolean
  /** How far that badge is above the video's lower edge, in points. Set this if something covers the lower edge. */
  durationBottom?: number
  /** Pauses the video. By default it starts to play at once. */
  paused?: boolean
}

interface Props
  extends Pick<InternalVideoProps, 'refreshURL' | 'onPlaybackChange' | 'onStop' | 'onFailure'> {
  player: RefObject<VideoHandle | null>
  video: VideoRecord
  configs?: VideoPlayerConfigs
}

/**
 * The platform's video player. The app's own play button is shown only in the browser, because the native one can't be
 * hidden on Android and iOS.
 */
export function VideoPlayer({ player, video, configs = {}, onPlaybackChange, ...others }: Props) {
  const { hideControl = false, hideDuration, durationBottom = 20, paused } = configs
  const { toCDN } = useUikit()
  const [isPlaying, setIsPlaying] = useState(false)
  const [isReady, setIsReady] = useState(false)
  const [hasControls, setHasControls] = useState(!hideControl)
  const [remaining, setRemaining] = useState(0)

  const toggle = () => {
    if (isPlaying) return player.current?.pause()
    if (remaining === 0) player.current?.seek(0)
    player.current?.resume()
  }

  return (
    <View width="100%" style={{ aspectRatio: getRatio(video), maxHeight: '100%' }}>
      <InternalVideo
        {...others}
        player={player}
        uri={video.url ?? ''}
        posterUri={toCDN(video.posterMedia?.externalURL, 'best', 640)}
        contentFit="cover"
        controls={!hideControl}
        paused={paused}
        style={fill}
        hidePlayButton
        onProgress={({ seekableDuration, currentTime }) =>
          setRemaining(Math.max(0, seekableDuration - currentTime))
        }
        onPlaybackChange={playback => {
          onPlaybackChange(playback)
          setIsPlaying(playback === 'PLAYING')
        }}
        onReadyForDisplay={() => setIsReady(true)}
        onControlsVisibilityChange={setHasControls}
      />
      {hideControl && !hideDuration && (
        <Badge color="gray" position="absolute" right={20} style={{ bottom: durationBottom }}>
          {getTimeDuration(remaining)}
        </Badge>
      )}
      {canHidePlayButton && hasControls && isReady && (
        <View
          position="absolute"
          left={0}
          right={0}
          bottom={42}
          flexAlignItems="center"
          pointerEvents="box-none"
        >
          <BaseButton
            onClick={toggle}
            accessibilityLabel={isPlaying ? 'Jeda' : 'Putar'}
            style={buttonStyle}
          >
            <Icon name={isPlaying ? 'pause' : 'play'} tintColor="black" />
          </BaseButton>
        </View>
      )}
    </View>
  )
}

const fill = { width: '100%', height: '100%' } as const
const buttonStyle = { padding: 12, borderRadius: 50, backgroundColor: '#ffffff' }

export function getRatio({ width, height, orientation }: VideoRecord) {
  if (width && height) return width / height
  return orientation === 'LANDSCAPE' ? 16 / 9 : 9 / 16
}
