import { use, useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Video, type VideoHandle } from '@/platform/video'
import { Icon } from '../../core/primitives/Icon'
import { getPlayerStyle } from './getPlayerStyle'
import { InterruptAudioContext } from './InterruptAudioContext'
import type { MediaPlayerProps } from './mediaPlayerProps'

/**
 * Plays a media file. It waits for the reader's touch, behind a button of its own: started by Android's,
 * a video sounds together with whatever else is playing.
 */
export function GeneralPlayer(props: MediaPlayerProps) {
  const [isStarted, setStarted] = useState(false)
  const [isPlaying, setPlaying] = useState(false)
  /** To Android's player a wait for data is a pause, and a pause while it waits is nothing new. */
  const [isWaiting, setWaiting] = useState(false)
  const isHeard = isStarted && (isPlaying || isWaiting)
  const player = useRef<VideoHandle>(null)
  const interruptAudio = use(InterruptAudioContext)
  useEffect(() => {
    if (isHeard) return interruptAudio(() => player.current?.pause())
  }, [isHeard, interruptAudio])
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
      {mayStart && !isStarted && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Putar"
          style={[StyleSheet.absoluteFill, styles.cover]}
          onPress={() => setStarted(true)}
        >
          <Icon name="video-play-button" size="display-large" />
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ cover: { alignItems: 'center', justifyContent: 'center' } })
