import { WebView } from '@/platform/webView'
import { settings } from '@/settings'
import { getPlayerStyle } from './getPlayerStyle'
import type { MediaPlayerProps } from './mediaPlayerProps'

interface Props extends MediaPlayerProps {
  /** The platform's own page for players inside other sites. */
  page: string
}

export function PagePlayer({ page, onError, ...box }: Props) {
  return (
    <WebView
      source={{ uri: page, headers }}
      scrollEnabled={false}
      allowsFullscreen
      onError={onError}
      style={getPlayerStyle(box)}
    />
  )
}

/** Players refuse pages that don't say who they are. */
const headers = {
  Referer: `https://${settings.OWN_WEB_HOST}`,
  'Referrer-Policy': 'strict-origin-when-cross-origin',
}
