import { settings } from '@/settings'
import { matchYoutubeURL } from '../../core/utils/siteMatchers'

/** Returns two URLs: a page that starts the video at once, without sound, and the video's still picture. */
export function getYoutubeVideo(url: string | null | undefined) {
  const id = matchYoutubeURL(url)
  if (!id) return null
  return {
    page: `${settings.VIDEO_PLAYERS_HOST}/embed/${id}?autoplay=1&mute=1&fullscreen=1`,
    posterURL: `${settings.VIDEO_STILLS_HOST}/vi/${id}/hqdefault.jpg`,
  }
}
