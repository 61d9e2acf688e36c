import { useIsFocused } from '@react-navigation/native'
import { type RefObject, use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Video, type VideoHandle, type VideoProps } from '@/platform/video'
import { AudioPlayerContext } from '../audio/AudioPlayerContext'

export type Playback = 'PLAYING' | 'PAUSED' | 'ENDED'

export interface OwnVideoProps extends Omit<VideoProps, 'ref' | 'onPlaybackStateChanged'> {
  /** From `useVideo`. */
  renew: () => Promise<string | undefined>
  /** Buffering doesn't count as a pause, nor does a pause by the `paused` prop. */
  onPlaybackChange: (playback: Playback) => void
  /** Called when the video can't continue. Only a new player can try again. */
  onFailure: () => void
}

/**
 * The player also reports a pause at the end of the video and while buffering. So a pause counts only after this time,
 * in milliseconds.
 */
const PAUSE_SETTLES_IN = 250

/**
 * Plays a video of the platform as soon as it mounts. It pauses the audio story, stops when another screen covers it,
 * and continues with a new URL when its own has expired.
 */
export function OwnVideo({
  player,
  renew,
  onPlaybackChange,
  onFailure,
  ...props
}: OwnVideoProps & { player: RefObject<VideoHandle | null> }) {
  const { uri, paused, muted } = props
  const isFocused = useIsFocused()
  const { interruptAudio } = use(AudioPlayerContext)
  const [playback, setPlayback] = useState<Playback>('PLAYING')
  const reported = useRef<Playback>('PAUSED')
  const pauseTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const position = useRef(0)
  /** The position at which it continues with its new URL. */
  const interruptedAt = useRef<number>(undefined)
  const isReturning = useRef(false)
  // A broken video gets only one new URL. Otherwise, if each response has a different URL, it would fetch new ones for
  // ever.
  const mayRenew = useRef(true)

  const follow = (next: Playback) => {
    clearTimeout(pauseTimer.current)
    setPlayback(next)
    if (next !== reported.current) onPlaybackChange(next)
    reported.current = next
  }

  const stop = useEffectEvent(() => {
    player.current?.pause()
    follow('PAUSED')
  })
  const isHeard = playback === 'PLAYING' && !muted
  useEffect(() => {
    if (isHeard) return interruptAudio(() => stop())
  }, [isHeard, interruptAudio])
  useEffect(() => {
    if (!isFocused) stop()
  }, [isFocused])
  useEffect(() => () => clearTimeout(pauseTimer.current), [])

  return (
    <Video
      {...props}
      ref={player}
      onPlaybackStateChanged={({ isPlaying, isSeeking }) => {
        if (isPlaying) follow('PLAYING')
        // Android's player reports the error first, and then a pause.
        else if (!isSeeking && !paused && interruptedAt.current === undefined) {
          clearTimeout(pauseTimer.current)
          pauseTimer.current = setTimeout(follow, PAUSE_SETTLES_IN, 'PAUSED')
        }
      }}
      onBuffer={isBuffering => isBuffering && clearTimeout(pauseTimer.current)}
      onEnd={() => follow('ENDED')}
      onReadyForDisplay={() => {
        mayRenew.current = true
        // Reset first, because on Android this event comes again after every seek.
        const start = interruptedAt.current
        interruptedAt.current = undefined
        if (start) {
          isReturning.current = true
          player.current?.seek(start)
        }
        props.onReadyForDisplay?.()
      }}
      onProgress={progress => {
        position.current = progress.currentTime
        props.onProgress?.(progress)
      }}
      onSeek={seek => {
        if (isReturning.current) isReturning.current = false
        else props.onSeek?.(seek)
      }}
      onError={async ({ isUnauthorized }) => {
        clearTimeout(pauseTimer.current)
        const isRenewed = isUnauthorized && mayRenew.current
        mayRenew.current = false
        interruptedAt.current = position.current
        const freshUri = isRenewed && (await renew())
        if (!freshUri || freshUri === uri) onFailure()
      }}
    />
  )
}
