import { type ComponentType, useEffect, useEffectEvent, useState } from 'react'
import { urlMatcher } from '../core/utils/urlMatcher'
import type { MediaPlayerProps } from './players/mediaPlayerProps'

/** Plays a Facebook post or video, a YouTube video or a media file. Each player's code is loaded when it is needed. */
export function ExternalMediaPlayer(props: MediaPlayerProps) {
  const { url, onError } = props
  const [Player, setPlayer] = useState<ComponentType<MediaPlayerProps> | null>(null)
  const fail = useEffectEvent((error: unknown) => onError?.(error))

  useEffect(() => {
    let isLatest = true
    loadPlayer(url).then(
      player => isLatest && setPlayer(() => player),
      error => isLatest && fail(error),
    )
    return () => {
      isLatest = false
    }
  }, [url])

  return Player && <Player {...props} />
}

async function loadPlayer(url: string): Promise<ComponentType<MediaPlayerProps>> {
  const kind = Object.entries(urlMatcher).find(([, matches]) => matches(url))?.[0]
  if (kind === 'facebook') return (await import('./players/FacebookPlayer')).FacebookPlayer
  if (kind === 'youtube') return (await import('./players/YoutubePlayer')).YoutubePlayer
  return (await import('./players/GeneralPlayer')).GeneralPlayer
}
