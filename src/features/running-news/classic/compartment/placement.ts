import type { CollectionSimple } from '@/core/data/types'

/** The page with the compartment. Undefined on the home page. */
export type Position = 'CATALOGUE' | 'DETAIL_STORY' | 'DETAIL_QUICK_STORY'

/**
 * The property of tracking events that says whether the thread is pinned. Only events of story pages and of the
 * catalogue have it.
 */
export function getPinTrackingContext(
  position: Position | undefined,
  thread?: CollectionSimple | null,
) {
  if (position !== 'DETAIL_STORY' && position !== 'CATALOGUE') return {}
  return { pin_collection: thread?.isPinned ? 'yes' : 'no' }
}
