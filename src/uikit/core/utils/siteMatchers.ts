const scheme = 'https?:\\/\\/'
const facebookStart = `(?:${scheme})?(?:www\\.|m\\.|web\\.)?`
const facebookWatch = 'facebook\\.com\\/watch\\/?\\?v=\\w+'

const facebook = new RegExp(
  `${facebookStart}(facebook\\.com\\/\\w.+\\/(?:posts|videos|video\\.php|photo|photo\\.php|photos)\\/\\w.+|${facebookWatch}|fb\\.watch\\/\\w.+)`,
  'i',
)
const facebookVideo = new RegExp(
  `${facebookStart}(?:facebook\\.com\\/\\w.+(?:\\/videos\\/\\w.+|\\/video\\.php.*\\/\\w.+)|${facebookWatch}|fb\\.watch\\/\\w+)`,
)
const facebookPosts = new RegExp(`${facebookStart}(facebook\\.com\\/\\w.+\\/posts\\/\\w.+)`)
const youtube =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|shorts\/|watch\?v=|watch\?.*&v=))([\w-]{11})\S*$/
const instagram =
  /(?:http:\/\/(?:instagr\.am|(?:www\.)?instagram\.com)|https:\/\/www\.instagram\.com)\/(?:tv|p|reel)\/.*/i
const instagramShortcode =
  /(?:https?:\/\/)?(?:www\.|m\.)?instagram\.com(?:\/\w+)?\/(?:tv|p|reel)\/([^/?]+)/i
const twitter = /https?:\/\/(?:www\.)?twitter\.com\/\w+\/status\//
const twitterID = /https?:\/\/(?:mobile\.)?twitter\.com\/(?:#!)?\/?\w+\/status\/(\d+)/

type Address = string | null | undefined

/** Returns the URL of a post, photo or video from its domain on, without "https://www.". */
export const matchFacebookURL = (url: Address) => group(facebook, url, 1) ?? false

export const matchFacebookVideoURL = (url: Address) => facebookVideo.test(url ?? '')

export const matchFacebookPosts = (url: Address) => group(facebookPosts, url, 1) ?? false

/** The id of the video. */
export const matchYoutubeURL = (url: Address) => group(youtube, url, 1)

/** Returns the text from "http" on. An https link matches only if its host is "www.instagram.com". */
export const matchInstagramURL = (url: Address) => group(instagram, url, 0) ?? false

export const matchInstagramShortcode = (url: Address) => group(instagramShortcode, url, 1)

/** Returns the link up to and including "/status/", so without the id. */
export const matchTwitterURL = (url: Address) => group(twitter, url, 0) ?? false

/** The id of the status. */
export const matchTwitterID = (url: Address) => group(twitterID, url, 1)

function group(pattern: RegExp, url: Address, index: number): string | null {
  return pattern.exec(url ?? '')?.[index] ?? null
}
