import { WebView } from '@/platform/webView'
import { EmbedYoutubeVideoReqHeaders } from './EmbedYoutubeVideoReqHeaders'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'

interface Props extends MediaPlayerProps {
  /** The URL of the page that Facebook or YouTube offers for embedding the video. */
  page: string
}

export function PagePlayer({ page, onError, ...box }: Props) {
  return (
    <WebView
      source={{ uri: page, headers: EmbedYoutubeVideoReqHeaders }}
      scrollEnabled={false}
      allowsFullscreen
      onError={onError}
      style={getPlayerStyle(box)}
    />
  )
}
