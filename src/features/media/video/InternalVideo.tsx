import { useIsFocused } from '@react-navigation/native'
import {
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { controlsShowLoading, Video, type VideoHandle, type VideoProps } from '@/platform/video'
import { AudioPlayerContext } from '../audio/AudioPlayerContext'

export type Playback = 'PLAYING' | 'PAUSED' | 'ENDED'

export interface InternalVideoProps extends Omit<VideoProps, 'ref' | 'onPlaybackStateChanged'> {
  /** From `useVideo`. */
  refreshURL: () => Promise<string | undefined>
  /** Buffering doesn't count as a pause, nor does a pause by the `paused` prop. */
  onPlaybackChange: (playback: Playback) => void
  /** Called when another page or player stops the video, also while it is still loading. */
  onStop?: () => void
  /** Called when the video can't continue. Only a new player can try again. */
  onFailure: () => void
  /** Shown over the video while it is paused. Without `controls` it needs a play button there. */
  pausedCover?: ReactNode
}

/**
 * The player also reports a pause at the end of the video and while buffering. So a pause counts only after this time,
 * in milliseconds.
 */
const PAUSE_DELAY = 250

/**
 * By URL: the position at which a player has failed, in seconds, mostly because the connection was lost. The next player
 * continues there, unless another video has played since.
 */
const failedAt = new Map<string, number>()

/**
 * Plays a video from the app's own server as soon as it mounts. The video pauses the audio story, stops when another
 * screen covers it, and continues with a new URL when the old one has expired.
 */
export function InternalVideo({
  player,
  refreshURL,
  onPlaybackChange,
  onStop,
  onFailure,
  pausedCover,
  ...props
}: InternalVideoProps & { player: RefObject<VideoHandle | null> }) {
  const { uri, paused, muted, controls } = props
  const isFocused = useIsFocused()
  const { interruptAudio } = use(AudioPlayerContext)
  const [playback, setPlayback] = useState<Playback>('PLAYING')
  const [isLoading, setIsLoading] = useState(true)
  const lastReported = useRef<Playback>('PAUSED')
  const pauseTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const position = useRef(0)
  /** The position at which the video continues with its new URL, or after a failure. */
  const interruptedAt = useRef(failedAt.get(uri))
  const resumedAt = useRef(0)
  const isResuming = useRef(false)
  // A broken video gets only one new URL. Otherwise, if each response has a different URL, it would fetch new ones for
  // ever.
  const mayRefreshURL = useRef(true)

  const updatePlayback = (next: Playback) => {
    clearTimeout(pauseTimer.current)
    setPlayback(next)
    if (next !== lastReported.current) onPlaybackChange(next)
    lastReported.current = next
  }

  const stop = useEffectEvent(() => {
    player.current?.pause()
    // A video that has ended isn't paused: it must be rewound before it can play again.
    if (lastReported.current !== 'ENDED') updatePlayback('PAUSED')
    onStop?.()
  })
  const isAudible = playback === 'PLAYING' && !muted
  useEffect(() => {
    if (isAudible) return interruptAudio(() => stop())
  }, [isAudible, interruptAudio])
  useEffect(() => {
    if (!isFocused) stop()
  }, [isFocused])
  useEffect(() => () => clearTimeout(pauseTimer.current), [])

  const isWaiting = isLoading && playback === 'PLAYING' && !paused
  return (
    <>
      <Video
        {...props}
        ref={player}
        onPlaybackStateChanged={({ isPlaying, isSeeking }) => {
          if (isPlaying) updatePlayback('PLAYING')
          // After an error, which sets `interruptedAt`, Android's player also reports a pause. It doesn't count.
          else if (!isSeeking && !paused && interruptedAt.current === undefined) {
            clearTimeout(pauseTimer.current)
            pauseTimer.current = setTimeout(updatePlayback, PAUSE_DELAY, 'PAUSED')
          }
        }}
        onBuffer={isBuffering => {
          setIsLoading(isBuffering)
          if (isBuffering) clearTimeout(pauseTimer.current)
        }}
        onEnd={() => updatePlayback('ENDED')}
        onReadyForDisplay={() => {
          setIsLoading(false)
          mayRefreshURL.current = true
          // Reset before the seek, because Android calls `onReadyForDisplay` again after every seek.
          const start = interruptedAt.current
          interruptedAt.current = undefined
          failedAt.clear()
          if (start) {
            isResuming.current = true
            resumedAt.current = start
            player.current?.seek(start)
          }
          props.onReadyForDisplay?.()
        }}
        onProgress={progress => {
          position.current = progress.currentTime
          props.onProgress?.(progress)
        }}
        onSeek={seek => {
          if (isResuming.current) isResuming.current = false
          else props.onSeek?.(seek)
        }}
        onError={async ({ message, isUnauthorized }) => {
          // A live stream has waited for data, or the reader has been away, until the server no longer has the part at its
          // position. After this error Android's player seeks to the newest part and continues by itself.
          if (message.endsWith('ERROR_CODE_BEHIND_LIVE_WINDOW')) {
            isResuming.current = true
            return
          }
          clearTimeout(pauseTimer.current)
          const isRefreshed = isUnauthorized && mayRefreshURL.current
          mayRefreshURL.current = false
          interruptedAt.current ??= position.current
          const freshUri = isRefreshed && (await refreshURL())
          if (freshUri && freshUri !== uri) return
          // A video that fails twice at the same position is broken there, so it starts from its beginning again.
          if (interruptedAt.current > resumedAt.current + 1)
            failedAt.set(uri, interruptedAt.current)
          onFailure()
        }}
      />
      {isWaiting && !(controls && controlsShowLoading) && (
        <View pointerEvents="none" style={styles.loading}>
          <ActivityIndicator size="large" color="white" />
        </View>
      )}
      {playback === 'PAUSED' && pausedCover}
    </>
  )
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
