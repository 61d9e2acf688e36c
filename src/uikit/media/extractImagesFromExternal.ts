import { settings } from '@/settings'
import { matchFileVideoURL } from '../core/utils/fileMatchers'
import { matchYoutubeURL } from '../core/utils/siteMatchers'

/** Returns the preview picture of a YouTube video, or the URL itself if it is that of a media file. */
export function extractImagesFromExternal(src?: string | null): { src: string } | undefined {
  if (!src) return undefined
  const videoID = matchYoutubeURL(src)
  if (videoID) return { src: `${settings.VIDEO_STILLS_HOST}/vi/${videoID}/0.jpg` }
  return matchFileVideoURL(src) ? { src } : undefined
}
