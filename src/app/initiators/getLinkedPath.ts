import { resolveAddress } from '@/core/resolveAddress'
import { redirected } from '@/navigation/redirects'
import { settings } from '@/settings'
import { escapePattern } from '@/shell/sharedUtils/escapePattern'

const attributionLink = new RegExp(
  `^https?://(?:[\\w-]+\\.)*${escapePattern(settings.ATTRIBUTION_LINK_HOST)}(?=[/?#]|$)`,
)

/**
 * The app path behind an address that the system or an attribution link brings, as it is held until
 * it is opened. Null for an address that leads nowhere in the app, undefined for one that the
 * attribution service resolves and brings again.
 */
export function getLinkedPath(url: string): string | null | undefined {
  if (attributionLink.test(url)) return undefined
  const { path } = resolveAddress(url)
  return path === undefined ? null : redirected(toHeldPath(withPlace(path, url)))
}

/** Without its first slash. The home keeps it: an empty text would be nothing. */
export const toHeldPath = (path: string) => path.replace(/^\/(?=[^?])/, '')

/** The place on the page that the address names goes into the query. */
function withPlace(path: string, url: string) {
  const place = path.includes('#') ? '' : url.split('#')[1]?.split('-')[0]
  return place ? `${path}${path.includes('?') ? '&' : '?'}scrollToIndex=${place}` : path
}
