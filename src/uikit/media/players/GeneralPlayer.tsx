import { use, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Video, type VideoHandle } from '@/platform/video'
import { getPlayerStyle } from './getPlayerStyle'
import { InterruptAudioContext } from './InterruptAudioContext'
import type { MediaPlayerProps } from './mediaPlayerProps'
import { PlayCover } from './PlayCover'

/**
 * Plays a media file. The first play button is rendered by this component: Android's player requests the audio focus
 * when `paused` changes, but not when the native play button is pressed. The video would then play together with the
 * sound of other apps.
 */
export function GeneralPlayer(props: MediaPlayerProps) {
  const [isStarted, setStarted] = useState(false)
  const [isPlaying, setPlaying] = useState(false)
  /**
   * Whether the video is buffering. Android's player reports the start of the buffering as a pause. Without `isWaiting`
   * the app's audio story would then resume. If the reader pauses a video that is buffering, the player doesn't report
   * the pause, only the end of the buffering.
   */
  const [isWaiting, setWaiting] = useState(false)
  const hasSound = isStarted && (isPlaying || isWaiting)
  const player = useRef<VideoHandle>(null)
  const interruptAudio = use(InterruptAudioContext)
  useEffect(() => {
    if (hasSound) return interruptAudio(() => player.current?.pause())
  }, [hasSound, interruptAudio])
  const mayStart = !props.configs?.has('DISABLE PLAY VIDEO')
  return (
    <View style={getPlayerStyle(props)}>
      <Video
        ref={player}
        uri={props.url}
        paused={!isStarted}
        controls={isStarted}
        onPlaybackStateChanged={state => {
          setPlaying(state.isPlaying)
          setWaiting(false)
        }}
        onBuffer={setWaiting}
        onError={error => {
          setWaiting(false)
          props.onError?.(error)
        }}
        style={StyleSheet.absoluteFill}
      />
      {mayStart && !isStarted && <PlayCover onPress={() => setStarted(true)} />}
    </View>
  )
}
