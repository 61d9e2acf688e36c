import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { Video as VideoRecord } from '@/core/data/types'
import { Video, type VideoHandle, type VideoProps } from '@/platform/video'
import { Badge, BaseButton, Icon, useUikit, View } from '@/uikit2'
import { getTimeDuration } from './getTimeDuration'

export interface VideoPlayerConfigs {
  hideControl?: boolean
  /** Without the built-in controls a badge counts down, unless this is set. */
  hideDuration?: boolean
  autoPlay?: boolean
  muted?: boolean
  /** Holds a video that plays by itself. */
  paused?: boolean
}

export interface VideoPlayerProps extends Partial<Omit<VideoProps, 'ref'>> {
  ref?: Ref<VideoHandle>
  video: VideoRecord
  /** In place of the video's own. */
  posterImageUrl?: string
  configs?: VideoPlayerConfigs
}

/** The phone's player with a play button of our own. Other props go to the player and win. */
export function VideoPlayer({
  ref,
  video,
  posterImageUrl,
  configs = {},
  onProgress,
  onPlaybackStateChanged,
  ...others
}: VideoPlayerProps) {
  const { hideControl = false, hideDuration, autoPlay, muted, paused = false } = configs
  const { toCDN } = useUikit()
  const player = useRef<VideoHandle>(null)
  const [isPlaying, setIsPlaying] = useState(false)
  const [isReady, setIsReady] = useState(false)
  const [hasControls, setHasControls] = useState(!hideControl)
  const [remaining, setRemaining] = useState(0)
  useImperativeHandle(ref, () => ({
    pause: () => player.current?.pause(),
    resume: () => player.current?.resume(),
    seek: seconds => player.current?.seek(seconds),
  }))

  const toggle = () => {
    if (isPlaying) return player.current?.pause()
    if (remaining === 0) player.current?.seek(0)
    player.current?.resume()
  }

  return (
    <View width="100%" style={{ aspectRatio: getRatio(video) }}>
      <Video
        uri={video.url ?? ''}
        posterUri={toCDN(posterImageUrl ?? video.posterMedia?.externalURL, 'best', 640)}
        contentFit="cover"
        controls={!hideControl}
        paused={autoPlay ? paused : true}
        muted={muted}
        style={fill}
        {...others}
        ref={player}
        hidePlayButton
        onProgress={progress => {
          onProgress?.(progress)
          setRemaining(Math.max(0, progress.seekableDuration - progress.currentTime))
        }}
        onPlaybackStateChanged={state => {
          onPlaybackStateChanged?.(state)
          setIsPlaying(state.isPlaying)
        }}
        onReadyForDisplay={() => setIsReady(true)}
        onControlsVisibilityChange={setHasControls}
      />
      {hideControl && !hideDuration && (
        <Badge color="gray" position="absolute" right={20} bottom={20}>
          {getTimeDuration(remaining)}
        </Badge>
      )}
      {hasControls && isReady && (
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

function getRatio({ width, height, orientation }: VideoRecord) {
  if (width && height) return width / height
  return orientation === 'LANDSCAPE' ? 16 / 9 : 9 / 16
}
