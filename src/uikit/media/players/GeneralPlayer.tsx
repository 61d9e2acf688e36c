import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Video } from '@/platform/video'
import { Icon } from '../../core/primitives/Icon'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'

/**
 * Plays a media file. It waits for the reader's touch, behind a button of its own: started by Android's,
 * a video sounds together with whatever else is playing.
 */
export function GeneralPlayer(props: MediaPlayerProps) {
  const [isStarted, setStarted] = useState(false)
  const mayStart = !props.configs?.has('DISABLE PLAY VIDEO')
  return (
    <View style={getPlayerStyle(props)}>
      <Video
        uri={props.url}
        paused={!isStarted}
        controls={isStarted}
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

const styles = StyleSheet.create({ cover: { alignItems: 'center', justifyContent: 'center' } })
