/*
 * Puts what `matchYoutubeURL` finds in the address into the address of YouTube's embed page, and
 * lets `PagePlayer` show that.
 */
import { matchYoutubeURL } from '../../core/utils/siteMatchers'
import type { MediaPlayerProps } from './mediaPlayerProps'
import { PagePlayer } from './PagePlayer'

export function YoutubePlayer(props: MediaPlayerProps) {
  return (
    <PagePlayer {...props} page={`https://www.youtube.com/embed/${matchYoutubeURL(props.url)}`} />
  )
}
