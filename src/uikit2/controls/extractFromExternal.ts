import { settings } from '@/settings'

const youtubePattern =
  /^(?:https?:\/\/)?(?:www\.|m\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|shorts\/|watch\?(?:.*&)?v=))([\w-]{11})(?:[?&#/]\S*)?$/
const facebookPattern = /^(?:https?:\/\/)?(?:(?:www|m|web)\.)?(?:facebook\.com|fb\.watch)\//i
const videoFilePattern = /\.(?:m3u8|mpd|mp4|ogv|webm)(?:[?#]\S*)?$/i

export const PLACEHOLDER_IMAGE = `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_480,ar_16:9/v1584871783/placeholder.jpg`

/** The picture that stands for a link to outside media; nothing for any other address. */
export function extractFromExternal(url: string): string | undefined {
  const videoID = youtubePattern.exec(url)?.[1]
  if (videoID) return `https://img.youtube.com/vi/${videoID}/mqdefault.jpg`
  if (facebookPattern.test(url) || videoFilePattern.test(url)) return PLACEHOLDER_IMAGE
  return undefined
}
