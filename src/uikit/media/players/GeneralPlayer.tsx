import { Video } from '@/platform/video'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'

/** Plays a media file. It waits for the reader's touch. */
export function GeneralPlayer(props: MediaPlayerProps) {
  return (
    <Video
      uri={props.url}
      paused
      controls={!props.configs?.has('DISABLE PLAY VIDEO')}
      onError={props.onError}
      style={getPlayerStyle(props)}
    />
  )
}
