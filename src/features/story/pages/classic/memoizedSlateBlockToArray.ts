import type { StoredDocument } from '@/document/engine/types'
import type { RenderOptions } from '../../render/uikit/getPlugins'
import { type DocumentItem, slateBlockToArray } from '../../render/uikit/slateBlockToArray'

const LIFETIME_MS = 300_000

const lists = new Map<string, { items: DocumentItem[]; madeAt: number }>()

/**
 * The rows that the key was first asked with, whatever comes with it later. So callbacks in the
 * options have to find out for themselves what their page is like when they are called.
 */
export function memoizedSlateBlockToArray(
  key: string,
  stored: StoredDocument,
  options: RenderOptions,
): DocumentItem[] {
  const known = lists.get(key)
  if (known && isFresh(known)) return known.items
  // While no story is closed, each one that is opened from another would add to them.
  for (const [old, list] of lists) if (!isFresh(list)) lists.delete(old)
  const items = slateBlockToArray(stored, options)
  lists.set(key, { items, madeAt: Date.now() })
  return items
}

const isFresh = ({ madeAt }: { madeAt: number }) => Date.now() - madeAt < LIFETIME_MS

memoizedSlateBlockToArray.clear = () => lists.clear()
