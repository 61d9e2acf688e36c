import { useIsFocused } from '@react-navigation/native'
import { type RefObject, use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Video, type VideoHandle, type VideoProps } from '@/platform/video'
import { AudioPlayerContext } from '../audio/AudioPlayerContext'

export type Playback = 'PLAYING' | 'PAUSED' | 'ENDED'

export interface OwnVideoProps extends Omit<VideoProps, 'ref' | 'onPlaybackStateChanged'> {
  /** From `useVideo`. */
  renew: () => Promise<string | undefined>
  /** A wait for data is no pause, nor is one that `paused` asks for. */
  onPlaybackChange: (playback: Playback) => void
  /** The video can't go on. Only a new player can try again. */
  onFailure: () => void
}

/** Until then a stop can turn out to be the video's end, or a wait for data. In milliseconds. */
const PAUSE_SETTLES_IN = 250

/**
 * Plays one of our own videos, from the moment that it is drawn. It never sounds together with an
 * audio story or behind another screen, and goes on when its address has run out.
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
  /** Where it goes on with its new address. */
  const interruptedAt = useRef<number>(undefined)
  const isReturning = useRef(false)
  // A server that signs every answer anew would otherwise be asked for ever for a broken video.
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
        // Android's player tells of an error first, and then that it has stopped.
        else if (!isSeeking && !paused && interruptedAt.current === undefined) {
          clearTimeout(pauseTimer.current)
          pauseTimer.current = setTimeout(follow, PAUSE_SETTLES_IN, 'PAUSED')
        }
      }}
      onBuffer={isBuffering => isBuffering && clearTimeout(pauseTimer.current)}
      onEnd={() => follow('ENDED')}
      onReadyForDisplay={() => {
        mayRenew.current = true
        // Android's player is ready anew after every seek.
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
