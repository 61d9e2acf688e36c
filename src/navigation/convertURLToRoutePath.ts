import { LORVANTA_URL_REGEX } from '@/shell/sharedUtils/ownSiteLinks'

/** The app path of a web address: an own one's path, or the in-app browser showing any other. */
export function convertURLToRoutePath(url: string): string {
  // An own address further on is only a part of a foreign one, as in a share link.
  if (url.search(LORVANTA_URL_REGEX) === 0) return url.replace(LORVANTA_URL_REGEX, '/')
  return `/browser?url=${encodeURIComponent(url)}`
}
