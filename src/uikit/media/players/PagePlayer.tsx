/*
 * Shows an embed page in a web view with the box of `getPlayerStyle`. When loading fails, a black
 * `PlayCover` takes its place. A press on it raises `attempt`, which is the key of the web view,
 * so React discards the failed one and mounts another that requests the page again.
 */
import { useState } from 'react'
import { WebView } from '@/platform/webView'
import { EmbedYoutubeVideoReqHeaders } from './EmbedYoutubeVideoReqHeaders'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'
import { PlayCover } from './PlayCover'

interface Props extends MediaPlayerProps {
  /** The URL of the page that Facebook or YouTube offers for embedding the video. */
  page: string
}

export function PagePlayer({ page, onError, ...box }: Props) {
  const [attempt, setAttempt] = useState(0)
  return (
    <WebView
      key={attempt}
      source={{ uri: page, headers: EmbedYoutubeVideoReqHeaders }}
      scrollEnabled={false}
      allowsFullscreen
      onError={onError}
      renderFailure={() => (
        <PlayCover backgroundColor="black" onPress={() => setAttempt(attempt + 1)} />
      )}
      style={getPlayerStyle(box)}
    />
  )
}
