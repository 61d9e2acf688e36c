import { encodeComponent } from '@/core/encodeComponent'
import { LORVANTA_URL_REGEX } from '@/shell/sharedUtils/ownSiteLinks'

/** The app path of a web address: an own one's path, or the in-app browser showing any other. */
export function convertURLToRoutePath(url: string): string {
  if (LORVANTA_URL_REGEX.test(url)) return url.replace(LORVANTA_URL_REGEX, '/')
  return `/browser?url=${encodeComponent(url)}`
}
