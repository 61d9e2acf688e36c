/*
 * Picks Facebook's embed page for a video or, if the address isn't that of a video, for a post,
 * and lets `PagePlayer` show it.
 */
import { safeUrlWithProtocol } from '../../core/utils/safeUrlWithProtocol'
import { matchFacebookVideoURL } from '../../core/utils/siteMatchers'
import type { MediaPlayerProps } from './mediaPlayerProps'
import { PagePlayer } from './PagePlayer'

export function FacebookPlayer(props: MediaPlayerProps) {
  const kind = matchFacebookVideoURL(props.url) ? 'video' : 'post'
  // Encoded, because a `?` or `&` in the address would otherwise be read as part of the embed
  // page's own query.
  const address = encodeURIComponent(safeUrlWithProtocol(props.url))
  return (
    <PagePlayer {...props} page={`https://www.facebook.com/plugins/${kind}.php?href=${address}`} />
  )
}
