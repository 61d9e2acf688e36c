import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { audioPlayer } from '@/platform/audioPlayer'
import { Video, type VideoHandle } from '@/platform/video'
import { Icon } from '../../core/primitives/Icon'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'

/**
 * Plays a media file. It waits for the reader's touch, behind a button of its own: started by Android's,
 * a video sounds together with whatever else is playing.
 */
export function GeneralPlayer(props: MediaPlayerProps) {
  const [isStarted, setStarted] = useState(false)
  const [isPlaying, setPlaying] = useState(false)
  const player = useRef<VideoHandle>(null)
  useEffect(() => {
    if (isPlaying) return takeTurnFromAudioStory(() => player.current?.pause())
  }, [isPlaying])
  const mayStart = !props.configs?.has('DISABLE PLAY VIDEO')
  return (
    <View style={getPlayerStyle(props)}>
      <Video
        ref={player}
        uri={props.url}
        paused={!isStarted}
        controls={isStarted}
        onPlaybackStateChanged={state => setPlaying(state.isPlaying)}
        onError={props.onError}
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

/** Android's controls start a video without asking for the sound, so an audio story would go on. */
function takeTurnFromAudioStory(giveBack: () => void) {
  let isSilent = false
  const unsubscribe = audioPlayer.onEvent(event => {
    if (event.name !== 'isPlaying') return
    if (event.isPlaying && isSilent) giveBack()
    isSilent = !event.isPlaying
  })
  // The pause is heard of later, and only if the story was playing.
  audioPlayer.sync()
  audioPlayer.pause()
  return unsubscribe
}

const styles = StyleSheet.create({ cover: { alignItems: 'center', justifyContent: 'center' } })
