import { WebView } from '@/platform/webView'
import { EmbedYoutubeVideoReqHeaders } from './EmbedYoutubeVideoReqHeaders'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'

interface Props extends MediaPlayerProps {
  /** The platform's own page for players inside other sites. */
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
