import { settings } from '@/settings'
import { encodeComponent } from './encodeComponent'

export interface Destination {
  /** A path of the app, with its query string. */
  path?: string
  /** The URL of another site, an e-mail address or a phone number. */
  outsideURL?: string
}

/**
 * Where a link leads: to a path of the app, out of the app, or nowhere. Only web, mail and phone links can lead out of
 * the app. With any other scheme a link in a comment could start other apps or run scripts.
 */
export function resolveAddress(address: string | null | undefined): Destination {
  const text = withScheme(address?.trim() ?? '')
  if (/^\/(?!\/)/.test(text)) return { path: removeWebsiteOnlyParts(text) }
  if (/^(mailto|tel):./i.test(text)) return { outsideURL: text }
  const url = parseWebAddress(text)
  if (url?.host === settings.DYNAMIC_LINK_HOST) {
    const targets = url.searchParams.getAll('link')
    return targets.length === 1 ? resolveAddress(targets[0]) : {}
  }
  if (!url || !isOwnHost(url.host)) return url ? { outsideURL: text } : {}
  return { path: removeWebsiteOnlyParts(url.pathname.replace(/^\/+/, '/') + url.search + url.hash) }
}

/** The path to navigate to for a link. For a link to another site this is the path of the in-app browser. */
export function toAppPath(address: string | null | undefined): string | undefined {
  const { path, outsideURL } = resolveAddress(address)
  return path ?? (outsideURL && `/browser?url=${encodeComponent(outsideURL)}`)
}

/**
 * Whether the URL's host is the app's own site. The text alone isn't enough: another site's URL can contain that host.
 */
export const isOwnSite = (address: string) => isOwnHost(parseWebAddress(address)?.host)

/**
 * Returns a path without its first slash if it leads to a page of the website that the app has no screen for. Otherwise
 * returns undefined.
 */
export const getWebsiteOnlyPath = (path: string) =>
  /^\/*((?:page|promo|event|pilpres|subscription)(?:[/?#].*)?)$/s.exec(path)?.[1]

/**
 * Removes what only the website needs: the prefix `/amp`, the suffixes `.amp` and `.uc`, and the fragment. A path that
 * opens a web page stays unchanged, because the web page needs them.
 */
export function removeWebsiteOnlyParts(path: string) {
  if (/^\/*(?:browser|internal-webview)\?/.test(path) || getWebsiteOnlyPath(path)) return path
  const [pathname, ...query] = path.split('#')[0].split(/(?=\?)/)
  const plain = pathname
    .replace(/^\/*amp(?=\/|$)/, '')
    .replace(/\.amp$/, '')
    .replace(/\.uc$/, '')
  return [plain || '/', ...query].join('')
}

const isPublic = ['production', 'preview'].includes(settings.RELEASE_STAGE)
/** Links to these subdomains open in the app. Test builds also accept numbered ones, such as "m2.". */
const subdomains = isPublic ? /^(?:www\.)?(?:m\.)?/ : /^(?:www\.)?(?:m\d*\.)?/
const ownHosts = [settings.OWN_WEB_HOST, new URL(settings.PUBLIC_LORVANTA_HOST).host].map(toSite)

const isOwnHost = (host = '') => ownHosts.includes(toSite(host))

function toSite(host: string) {
  return host.toLowerCase().replace(subdomains, '')
}

const parseWebAddress = (text: string) =>
  /^https?:/i.test(text) && URL.canParse(text) ? new URL(text) : undefined

/** Adds `https://` if the scheme is missing. Also accepts the app's own scheme in front of a path or a host. */
function withScheme(text: string) {
  const [, rest] = /^lorvanta:\/*(.*)$/is.exec(text) ?? []
  if (rest === undefined)
    return /^[\w-]+(\.[\w-]+)+(:\d+)?([/?#]|$)/.test(text) ? `https://${text}` : text
  return isOwnHost(rest.split(/[/?#]/, 1)[0]) ? `https://${rest}` : `/${rest}`
}
