import { settings } from '@/settings'
import { encodeComponent } from './encodeComponent'

export interface Destination {
  /** Of the app, with its query. */
  path?: string
  /** Another site, an e-mail address or a phone number. */
  outsideURL?: string
}

/**
 * Where an address leads, whoever wrote it: to a path of the app, out of it, or nowhere. Any other
 * scheme would let a text start apps or run scripts.
 */
export function resolveAddress(address: string | null | undefined): Destination {
  const text = withScheme(address?.trim() ?? '')
  if (/^\/(?!\/)/.test(text)) return { path: withoutWebForms(text) }
  if (/^(mailto|tel):./i.test(text)) return { outsideURL: text }
  const url = parseWebAddress(text)
  if (url?.host === settings.DYNAMIC_LINK_HOST) {
    const targets = url.searchParams.getAll('link')
    return targets.length === 1 ? resolveAddress(targets[0]) : {}
  }
  if (!url || !isOwnHost(url.host)) return url ? { outsideURL: text } : {}
  return { path: withoutWebForms(url.pathname.replace(/^\/+/, '/') + url.search + url.hash) }
}

/** What a link opens to lead there: another site shows in the app's own browser. */
export function toAppPath(address: string | null | undefined): string | undefined {
  const { path, outsideURL } = resolveAddress(address)
  return path ?? (outsideURL && `/browser?url=${encodeComponent(outsideURL)}`)
}

/** Whether a request to a web address reaches the own site and nobody else. */
export const isOwnSite = (address: string) => isOwnHost(parseWebAddress(address)?.host)

/** A page that the app has no screen for, as a path without its first slash. */
export const getPageOfSite = (path: string) =>
  /^\/*((?:page|promo|event|pilpres|subscription)(?:[/?#].*)?)$/s.exec(path)?.[1]

/**
 * The site has light forms of its stories, and no screen reads a fragment. In the address of a web
 * page both stay.
 */
export function withoutWebForms(path: string) {
  if (/^\/*(?:browser|internal-webview)\?/.test(path) || getPageOfSite(path)) return path
  const [pathname, ...query] = path.split('#')[0].split(/(?=\?)/)
  const plain = pathname
    .replace(/^\/*amp(?=\/|$)/, '')
    .replace(/\.amp$/, '')
    .replace(/\.uc$/, '')
  return [plain || '/', ...query].join('')
}

/** Test builds also know the numbered development sites. */
const isPublic = ['production', 'preview'].includes(settings.RELEASE_STAGE)
const subdomains = isPublic ? /^(?:www\.)?(?:m\.)?/ : /^(?:www\.)?(?:m\d*\.)?/
const ownHosts = [settings.OWN_WEB_HOST, new URL(settings.PUBLIC_LORVANTA_HOST).host].map(toSite)

const isOwnHost = (host = '') => ownHosts.includes(toSite(host))

function toSite(host: string) {
  return host.toLowerCase().replace(subdomains, '')
}

const parseWebAddress = (text: string) =>
  /^https?:/i.test(text) && URL.canParse(text) ? new URL(text) : undefined

/** People leave the scheme out, and the app's own one stands before a path as well as before a host. */
function withScheme(text: string) {
  const [, rest] = /^lorvanta:\/*(.*)$/is.exec(text) ?? []
  if (rest === undefined)
    return /^[\w-]+(\.[\w-]+)+(:\d+)?([/?#]|$)/.test(text) ? `https://${text}` : text
  return isOwnHost(rest.split(/[/?#]/, 1)[0]) ? `https://${rest}` : `/${rest}`
}
