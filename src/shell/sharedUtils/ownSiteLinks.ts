import { resolveAddress } from '@/core/resolveAddress'
import { settings } from '@/settings'
import type { ReleaseStage } from '@/settings/readSettings'
import { escapePattern } from './escapePattern'

const host = escapePattern(settings.OWN_WEB_HOST)

/**
 * Matches links to the app's own site. Test builds also accept the numbered development sites, with an optional user
 * name before the host. The user name must not contain characters that end the host in a browser. Otherwise
 * "https://other.test?@m1.…" would count as a link to the own site.
 */
export function ownSitePattern(stage: ReleaseStage) {
  const isPublic = stage === 'production' || stage === 'preview'
  const subdomain = isPublic ? '(?:m\\.)?' : '(?:m\\.|(?:[^/\\\\?#@\\s]+@)?m\\d+\\.)?'
  return new RegExp(`^https?://(?:www\\.)?${subdomain}${host}/`)
}

// `LORVANTA_URL_REGEX`, `isLorvantaUrl` and `isLorvantaPageUrl` only compare the text of a link with a pattern.
// `resolveAddress` decides what the link opens.

/** Matches the start of a link to the own site. The rest is the app's path without its leading slash. */
export const LORVANTA_URL_REGEX = ownSitePattern(settings.RELEASE_STAGE)

const prefix = `^https?://(?:www\\.)?(?:m\\.)?${host}/`
const ownSite = new RegExp(prefix)
const ownPage = new RegExp(`${prefix}page/`)

/** The part of a link to the own site that must be replaced by "/" to get the app's path. False for other links. */
export const isLorvantaUrl = (url?: string | null) => matchStart(ownSite, url)

/** The start of a link to one of the site's pages that the app shows in a web view. False for other links. */
export const isLorvantaPageUrl = (url?: string | null) => matchStart(ownPage, url)

const sections = [
  'channel',
  'collection',
  'collection-catalogue',
  'editor',
  'event',
  'pilpres',
  'profile',
  'promote',
  'report',
  'search',
  'topic',
  'trending',
  'page',
]

/** Whether the link leads to a story: an author or publisher and a slug. The site's own `sections` aren't authors. */
export function isLorvantaStory(url?: string | null) {
  // A path without a host isn't a link.
  const { path = '' } = url?.startsWith('/') ? {} : resolveAddress(url)
  const [, author, slug] = /^\/([^/?]+)\/([^?]+)/.exec(path) ?? []
  return Boolean(slug) && !sections.includes(author) && !/^(response|liked)\//.test(slug)
}

/**
 * Removes "/full" and the query after it from a story's URL. The web site uses "/full" for the page with a long
 * story's whole text.
 */
export function cleanLorvantaFullUrl<Url extends string | null | undefined>(url: Url) {
  return typeof url === 'string' ? url.replace(/\/full(\?.*)?$/s, '') : url
}

function matchStart(pattern: RegExp, url?: string | null) {
  return (url && pattern.exec(url)?.[0]) || false
}
