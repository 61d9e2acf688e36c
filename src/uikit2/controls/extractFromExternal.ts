import { settings } from '@/settings'
import { matchFileVideoURL } from '@/uikit/core/utils/fileMatchers'
import { matchFacebookURL, matchYoutubeURL } from '@/uikit/core/utils/siteMatchers'

export const PLACEHOLDER_IMAGE = `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_480,ar_16:9/v1584871783/placeholder.jpg`

/**
 * Returns the preview picture of a YouTube video, `PLACEHOLDER_IMAGE` for a Facebook link or a media file, and
 * undefined for any other URL.
 */
export function extractFromExternal(url: string): string | undefined {
  const videoID = matchYoutubeURL(url)
  if (videoID) return `https://img.youtube.com/vi/${videoID}/mqdefault.jpg`
  return matchFacebookURL(url) || matchFileVideoURL(url) ? PLACEHOLDER_IMAGE : undefined
}
