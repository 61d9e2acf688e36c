import { resolveAddress } from '@/core/resolveAddress'
import { settings } from '@/settings'
import type { ReleaseStage } from '@/settings/readSettings'
import { escapePattern } from './escapePattern'

const host = escapePattern(settings.OWN_WEB_HOST)

/**
 * Test builds also know the numbered development sites, with whatever user stands before them. The
 * user can't hold what ends a host for a browser, or "https://other.test?@m1.…" would pass as own.
 */
export function ownSitePattern(stage: ReleaseStage) {
  const isPublic = stage === 'production' || stage === 'preview'
  const subdomain = isPublic ? '(?:m\\.)?' : '(?:m\\.|(?:[^/\\\\?#@\\s]+@)?m\\d+\\.)?'
  return new RegExp(`^https?://(?:www\\.)?${subdomain}${host}/`)
}

// Where an address leads, `resolveAddress` decides. These only tell how a link is written.

/** Where a link of the own site begins; what follows is the app path without its first slash. */
export const LORVANTA_URL_REGEX = ownSitePattern(settings.RELEASE_STAGE)

const prefix = `^https?://(?:www\\.)?(?:m\\.)?${host}/`
const ownSite = new RegExp(prefix)
const ownPage = new RegExp(`${prefix}page/`)

/** The part that a "/" replaces to make the link an app path; false for any other link. */
export const isLorvantaUrl = (url?: string | null) => matchStart(ownSite, url)

/** Pages of the own site that the app shows in its web view. */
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

/** An author or publisher followed by a story's slug, outside the site's own sections. */
export function isLorvantaStory(url?: string | null) {
  // A path alone is no link.
  const { path = '' } = url?.startsWith('/') ? {} : resolveAddress(url)
  const [, author, slug] = /^\/([^/?]+)\/([^?]+)/.exec(path) ?? []
  return Boolean(slug) && !sections.includes(author) && !/^(response|liked)\//.test(slug)
}

/** The site shows the whole of a long story under an address of its own. */
export function cleanLorvantaFullUrl<Url extends string | null | undefined>(url: Url) {
  return typeof url === 'string' ? url.replace(/\/full(\?.*)?$/s, '') : url
}

function matchStart(pattern: RegExp, url?: string | null) {
  return (url && pattern.exec(url)?.[0]) || false
}
