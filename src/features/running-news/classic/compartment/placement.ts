import type { CollectionSimple } from '@/core/data/types'

/** Where the compartment stands. Without one, on the home. */
export type Position = 'CATALOGUE' | 'DETAIL_STORY' | 'DETAIL_QUICK_STORY'

/** What events say about the thread's pin. Only story pages and the catalogue tell it. */
export function describePin(position: Position | undefined, thread?: CollectionSimple | null) {
  if (position !== 'DETAIL_STORY' && position !== 'CATALOGUE') return {}
  return { pin_collection: thread?.isPinned ? 'yes' : 'no' }
}
