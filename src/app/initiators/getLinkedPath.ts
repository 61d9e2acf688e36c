import { resolveAddress } from '@/core/resolveAddress'
import { redirected } from '@/navigation/redirects'
import { settings } from '@/settings'
import { escapePattern } from '@/shell/sharedUtils/escapePattern'

const attributionLink = new RegExp(
  `^https?://(?:[\\w-]+\\.)*${escapePattern(settings.ATTRIBUTION_LINK_HOST)}(?=[/?#]|$)`,
)

/**
 * The app's path for a link from the system or the attribution service, in the form of `DeepLinkingPath.path`. Null if
 * the app has no page for it. Undefined for links to `ATTRIBUTION_LINK_HOST`: the attribution service resolves them,
 * and `AppsFlyerInitiator` opens the result.
 */
export function getLinkedPath(url: string): string | null | undefined {
  if (attributionLink.test(url)) return undefined
  const { path } = resolveAddress(url)
  return path === undefined ? null : redirected(toPendingPath(withScrollIndex(path, url)))
}

/** Removes the leading slash. The home stays "/", because an empty string would mean that no path is pending. */
export const toPendingPath = (path: string) => path.replace(/^\/(?=[^?])/, '')

/** Converts a fragment such as "#12-word" into the query parameter `scrollToIndex=12`. */
function withScrollIndex(path: string, url: string) {
  const scrollIndex = path.includes('#') ? '' : url.split('#')[1]?.split('-')[0]
  return scrollIndex ? `${path}${path.includes('?') ? '&' : '?'}scrollToIndex=${scrollIndex}` : path
}
