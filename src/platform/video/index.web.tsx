import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { pictureAddress } from '../images/pictureAddress'
import type { VideoProps } from './types'

export * from './types'

export const canHidePlayButton = true

export const controlsShowLoading = true

/** Without ads, which the browser's video element doesn't support. */
export function Video(props: VideoProps) {
  const { ref, uri, posterUri, paused = false, muted = false, contentFit = 'contain' } = props
  const video = useRef<HTMLVideoElement>(null)
  const position = useRef(0)
  const rejectedUri = useRef<string>(undefined)
  const wasMuted = useRef(muted)
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const play = () => void video.current?.play().catch(() => reportState())
  const reportState = () => {
    const element = video.current
    if (!element) return
    const isPlaying = !element.paused && !element.ended
    props.onPlaybackStateChanged?.({ isPlaying, isSeeking: element.seeking })
  }
  // The browser hides its controls after a while, but has no event for it.
  const showControls = () => {
    if (!props.controls) return
    props.onControlsVisibilityChange?.(true)
    clearTimeout(hideTimer.current)
    hideTimer.current = setTimeout(() => {
      if (!video.current?.paused) props.onControlsVisibilityChange?.(false)
    }, 3000)
  }

  useImperativeHandle(ref, () => ({
    pause: () => video.current?.pause(),
    resume: play,
    seek(seconds) {
      if (video.current) video.current.currentTime = seconds
    },
  }))
  const start = useEffectEvent(play)
  // Also runs after a change of `uri`, because that stops the video element.
  useEffect(() => {
    if (paused) video.current?.pause()
    else if (uri) start()
  }, [paused, uri])
  useEffect(() => () => clearTimeout(hideTimer.current), [])

  return (
    <View style={[{ overflow: 'hidden' }, props.style]} testID={props.testID}>
      <style>{hiddenPlayButton}</style>
      <video
        ref={video}
        src={uri || undefined}
        poster={posterUri && pictureAddress(posterUri)}
        muted={muted}
        loop={props.repeat}
        controls={props.controls}
        data-without-play={props.hidePlayButton ? '' : undefined}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: contentFit }}
        onPointerMove={showControls}
        onPointerDown={showControls}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth, videoHeight } }) =>
          props.onLoad?.({ duration, width: videoWidth, height: videoHeight })
        }
        onLoadedData={props.onReadyForDisplay}
        onTimeUpdate={({ currentTarget }) => {
          if (!currentTarget.seeking) position.current = currentTarget.currentTime
          props.onProgress?.({
            currentTime: currentTarget.currentTime,
            playableDuration: endOf(currentTarget.buffered),
            seekableDuration: endOf(currentTarget.seekable),
          })
        }}
        onPlay={reportState}
        onPause={reportState}
        onSeeking={reportState}
        onSeeked={({ currentTarget }) => {
          reportState()
          props.onSeek?.({ from: position.current, to: currentTarget.currentTime })
        }}
        onVolumeChange={({ currentTarget }) => {
          const isMuted = currentTarget.muted || currentTarget.volume === 0
          if (isMuted !== wasMuted.current) props.onMuteChange?.(isMuted)
          wasMuted.current = isMuted
        }}
        onWaiting={() => props.onBuffer?.(true)}
        onPlaying={() => props.onBuffer?.(false)}
        onEnded={() => {
          reportState()
          props.onEnd?.()
        }}
        onError={({ currentTarget }) => {
          // The browser doesn't reveal the HTTP status, so the first error of each URL is reported as unauthorized.
          const isUnauthorized = rejectedUri.current !== uri
          rejectedUri.current = uri
          props.onError?.({ message: currentTarget.error?.message || 'unknown', isUnauthorized })
        }}
      />
    </View>
  )
}

const endOf = (ranges: TimeRanges) => (ranges.length > 0 ? ranges.end(ranges.length - 1) : 0)

const hiddenPlayButton = `
  video[data-without-play]::-webkit-media-controls-play-button,
  video[data-without-play]::-webkit-media-controls-overlay-play-button { display: none; }
`
