import type { CollectionSimple } from '@/core/data/types'
import { deltaDate } from '@/uikit'

const NEW_HOURS = 72
const UPDATED_HOURS = 8

/** The flags of a collection's card, with the names that `CollectionCard` expects in `config`. */
export function getCollectionFlags(
  collection: Pick<CollectionSimple, 'isPinned' | 'createdAt' | 'lastStoryAddedAt'>,
) {
  const flags = new Set<string>()
  if (collection.isPinned) flags.add('PINNED')
  if (hoursSince(collection.createdAt) < NEW_HOURS) flags.add('NEW')
  if (hoursSince(collection.lastStoryAddedAt) < UPDATED_HOURS) flags.add('UPDATED')
  return flags
}

/** NaN without a valid time, so that all comparisons are false. */
const hoursSince = (time: string | null | undefined) => -deltaDate(time, null, { unit: 'hours' })

/** The properties of a collection for tracking events. */
export const getCollectionTrackingContext = (collection?: CollectionSimple | null) => ({
  additional_info: collection?.id,
  collection_premium: collection?.premiumInfo ? 'yes' : 'no',
  collection_paid: collection?.productInfo ? 'yes' : 'no',
})
