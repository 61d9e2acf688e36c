import type { StoredDocument } from '@/document/engine/types'
import type { RenderOptions } from '../../render/uikit/getPlugins'
import { type DocumentItem, slateBlockToArray } from '../../render/uikit/slateBlockToArray'

const LIFETIME_MS = 300_000

const lists = new Map<string, { items: DocumentItem[]; madeAt: number }>()

/**
 * The rows that were rendered first for this key, even if later calls have other arguments. So callbacks in `options`
 * must read the current state of their page when they are called.
 */
export function memoizedSlateBlockToArray(
  key: string,
  stored: StoredDocument,
  options: RenderOptions,
): DocumentItem[] {
  const known = lists.get(key)
  if (known && isFresh(known)) return known.items
  // The cache is cleared when a story's page unmounts. A chain of stories, each opened from the one before, would fill
  // it without this.
  for (const [old, list] of lists) if (!isFresh(list)) lists.delete(old)
  const items = slateBlockToArray(stored, options)
  lists.set(key, { items, madeAt: Date.now() })
  return items
}

const isFresh = ({ madeAt }: { madeAt: number }) => Date.now() - madeAt < LIFETIME_MS

memoizedSlateBlockToArray.clear = () => lists.clear()
