import type { StoredDocument } from '@/document/engine/types'
import type { RenderOptions } from '../../render/uikit/getPlugins'
import { type DocumentItem, slateBlockToArray } from '../../render/uikit/slateBlockToArray'

const LIFETIME_MS = 300_000

const cache = new Map<string, { items: DocumentItem[]; createdAt: number }>()

/**
 * Returns the cached rows for `key`, even if `stored` or `options` have changed since. So callbacks in `options` must
 * read the current state of their page when they are called.
 */
export function memoizedSlateBlockToArray(
  key: string,
  stored: StoredDocument,
  options: RenderOptions,
): DocumentItem[] {
  const cached = cache.get(key)
  if (cached && isFresh(cached)) return cached.items
  // Without this the cache would grow while the reader opens one story from another, because `clear` is called only
  // when a story's page unmounts.
  for (const [cachedKey, list] of cache) if (!isFresh(list)) cache.delete(cachedKey)
  const items = slateBlockToArray(stored, options)
  cache.set(key, { items, createdAt: Date.now() })
  return items
}

const isFresh = ({ createdAt }: { createdAt: number }) => Date.now() - createdAt < LIFETIME_MS

memoizedSlateBlockToArray.clear = () => cache.clear()
