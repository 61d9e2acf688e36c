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

// These functions only check how a link is written. `resolveAddress` decides what it opens.

/** Matches the start of a link to the own site. The rest is the app's path without its leading slash. */
export const LORVANTA_URL_REGEX = ownSitePattern(settings.RELEASE_STAGE)

const prefix = `^https?://(?:www\\.)?(?:m\\.)?${host}/`
const ownSite = new RegExp(prefix)
const ownPage = new RegExp(`${prefix}page/`)

/** The part of a link to the own site that must be replaced by "/" to get the app's path. False for other links. */
export const isLorvantaUrl = (url?: string | null) => matchStart(ownSite, url)

/** Pages of the web site that the app shows in a web view. */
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

/** Whether the path is an author or publisher with a story's slug, and not one of the site's own sections. */
export function isLorvantaStory(url?: string | null) {
  // A path without a host isn't a link.
  const { path = '' } = url?.startsWith('/') ? {} : resolveAddress(url)
  const [, author, slug] = /^\/([^/?]+)\/([^?]+)/.exec(path) ?? []
  return Boolean(slug) && !sections.includes(author) && !/^(response|liked)\//.test(slug)
}

/** On the web site a long story has a second address, ending in "/full", with its whole text. */
export function cleanLorvantaFullUrl<Url extends string | null | undefined>(url: Url) {
  return typeof url === 'string' ? url.replace(/\/full(\?.*)?$/s, '') : url
}

function matchStart(pattern: RegExp, url?: string | null) {
  return (url && pattern.exec(url)?.[0]) || false
}
