import { resolveAddress } from '@/core/resolveAddress'

/** First path segments that belong to pages, not to a publisher or user. */
const reserved = [
  'event',
  'editor',
  'collection-catalogue',
  'collection',
  'lorvanta-plus',
  'pilpres',
  'promote',
  'search',
  'report',
  'channel',
  'topic',
  'trending',
  'profile',
  'page',
]

/** The path and slug in the URL of a story on the platform's website, or two nulls for any other URL. */
export function getPathAndSlug(url?: string | null): [path: string, slug: string] | [null, null] {
  const [, owner, slug] = /^\/([^/?]+)\/([^?]+)/.exec(resolveAddress(url).path ?? '') ?? []
  if (!slug || reserved.includes(owner) || /^(?:response|liked)\//.test(slug)) return [null, null]
  return [`/${owner}/${slug}`, slug]
}
