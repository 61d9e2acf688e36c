import { settings } from '@/settings'
import { escapePattern } from './escapePattern'
import { isLorvantaStory } from './ownSiteLinks'

type Url = string | null | undefined

const youtube =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|shorts\/|v\/|watch\?v=|watch\?.*&v=))([\w-]{11})\S*$/
const instagram =
  /(?:http:\/\/(?:instagr\.am|(?:www\.)?instagram\.com)|https:\/\/www\.instagram\.com)\/(?:tv|p|reel)\/.*/i
const tiktok = /s?:\/\/?(?:www\.)?tiktok\.com\/.*/i
const nws = new RegExp(
  `https?://(?:[\\w-]+\\.)*${escapePattern(settings.NWS_HOST)}(?:/[\\w\\-.~:/?#[\\]@!$&'()*+,;=]*)?`,
)
const twitter = /https?:\/\/(?:www\.)?twitter\.com\/\w+\/status\//

const facebookPost = (kinds: string) => `facebook\\.com/\\w[^/\\s]+/(?:${kinds})/\\w\\S+`
const facebookWatch = ['facebook\\.com/watch/?\\?v=\\w+', 'fb\\.watch/\\w\\S+']
const facebookPattern = (...forms: string[]) =>
  new RegExp(`(?:https?://)?(?:www\\.|m\\.|web\\.)?(${forms.join('|')})`)

const facebook = facebookPattern(
  facebookPost('posts|videos|video\\.php|photo|photo\\.php|photos'),
  ...facebookWatch,
)
const facebookPosts = facebookPattern(facebookPost('posts'))
const facebookVideos = facebookPattern(facebookPost('videos|video\\.php'), ...facebookWatch)

/** Returns the given group of the match (group 0 is the whole match), or false. */
const match =
  (pattern: RegExp, group = 0) =>
  (url?: Url): string | false =>
    (url && pattern.exec(url)?.[group]) || false

/** Returns the video's id. */
export const matchYoutubeURL = match(youtube, 1)
export const matchInstagramURL = match(instagram)
export const matchTiktokURL = match(tiktok)
export const matchNwsUrl = match(nws)
export const matchTwitterURL = match(twitter)

/** These three return the URL without its scheme and subdomain. */
export const matchFacebookURL = match(facebook, 1)
export const matchFacebookPosts = match(facebookPosts, 1)
export const matchFacebookVideos = match(facebookVideos, 1)

export type ExternalUrlType =
  'lorvanta-url' | 'tiktok-url' | 'youtube-url' | 'nws-url' | 'instagram-url' | 'facebook-url'

/** The type of embed for a link. Undefined for an ordinary link. */
export function getExternalUrlType(url: Url): ExternalUrlType | undefined {
  if (isLorvantaStory(url)) return 'lorvanta-url'
  if (matchTiktokURL(url)) return 'tiktok-url'
  if (matchYoutubeURL(url)) return 'youtube-url'
  if (matchNwsUrl(url)) return 'nws-url'
  if (matchInstagramURL(url)) return 'instagram-url'
  if (matchFacebookURL(url) || url?.includes('facebook.com')) return 'facebook-url'
}

/** The embed service doesn't support permalinks, so they are converted into the post's own URL. */
export function transformFacebookPermalink(url: Url): string | undefined {
  const [, query] =
    /(?:https?:\/\/)?(?:www\.|m\.)?facebook\.com\/permalink\.php\?([^?]*)/i.exec(url ?? '') ?? []
  if (!query) return
  const params = new URLSearchParams(query)
  const [posts, owners] = [params.getAll('story_fbid'), params.getAll('id')]
  if (posts.length !== 1 || owners.length !== 1) return
  return `https://www.facebook.com/${owners[0]}/posts/${posts[0]}`
}

/** Returns the path of a Facebook video, an empty text for any other Facebook page, and false for other sites. */
export function isFacebookVideoUrl(text: Url): string | false {
  const [, path] =
    /https?:\/\/?(?:www\.|web\.|business\.)?facebook\.com\/(.*)/.exec(text ?? '') ?? []
  if (path === undefined) return false
  return path.includes('/watch/') || path.includes('/videos/') ? path : ''
}

export const isImageUrl = (url: Url) => /\.(jpeg|jpg|gif|png)$/.test(url ?? '')
