import { settings } from '@/settings'
import { escapePattern } from '@/shell/sharedUtils/escapePattern'
import { redirected } from './redirects'

const own = escapePattern(settings.OWN_WEB_HOST)
const dynamic = escapePattern(settings.DYNAMIC_LINK_HOST)
const attributed = escapePattern(settings.ATTRIBUTION_LINK_HOST)
const labels = '(?:[\\w-]+\\.)*'

const ownPrefix = new RegExp(
  `^(?:http|lorvanta)s?://(?:www\\.)?(?:m\\.)?(?:${own}|${dynamic}|lorvanta)(?=[/?#]|$)(?:/amp(?=[/?#]|$))?/?`,
)
const appScheme = /^lorvanta:\/+/
const attributionLink = new RegExp(`^https?://${labels}${attributed}(?=[/?#]|$)`)
const homePage = new RegExp(`^https?://${labels}${own}/?(?:\\?.*)?$`)
const promoPage = new RegExp(`^https?://${labels}${own}/promo/[\\w-]+`)
const dynamicLink = new RegExp(`^https?://${dynamic}(?=[/?#]|$)`)

/**
 * The app path, without its leading slash, behind an address that the system or an attribution link
 * brings. Null for an address that the app doesn't know, undefined for one that the attribution
 * service resolves and brings again.
 */
export function getLinkedPath(url: string): string | null | undefined {
  if (attributionLink.test(url)) return undefined
  if (!ownPrefix.test(url) && !appScheme.test(url)) return null
  if (dynamicLink.test(url)) return toPath(targetOf(url))
  if (homePage.test(url)) return url.replace(ownPrefix, '/')
  if (promoPage.test(url)) return `internal-webview?url=${url.replace(/[?#].*/, '')}/app`
  return toPath(withoutWebForms(url))
}

const toPath = (address: string) =>
  redirected(address.replace(appScheme, '').replace(ownPrefix, ''))

/** Pages of the site that the app has no screen for show in its web view. */
export function inWebView(path: string) {
  if (path.split('/')[0] !== 'page') return path
  const [page, ...query] = path.split(/(?=\?)/)
  return `internal-webview?&url=${settings.PUBLIC_LORVANTA_HOST}/${page}${encodeURIComponent(query.join(''))}`
}

/** The address that a dynamic link stands for, when it names just one. */
function targetOf(url: string) {
  const found = new URLSearchParams(url.replace(/^[^?]*\??|#.*/g, '')).getAll('link')
  return found.length === 1 ? found[0] : ''
}

/** The place on the page goes into the query, and the endings of the site's light pages go. */
function withoutWebForms(url: string) {
  const [address, anchor] = url.split('#')
  const place = anchor?.split('-')[0]
  const separator = address.includes('?') ? '&' : '?'
  const placed = place ? `${address}${separator}scrollToIndex=${place}` : address
  return placed.replace(/\.amp$/, '').replace(/\.uc$/, '')
}
