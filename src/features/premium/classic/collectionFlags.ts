import type { CollectionSimple } from '@/core/data/types'
import { deltaDate } from '@/uikit'

const NEW_HOURS = 72
const UPDATED_HOURS = 8

/** The marks of a collection's card, in the words of the kit. */
export function getCollectionFlags(
  collection: Pick<CollectionSimple, 'isPinned' | 'createdAt' | 'lastStoryAddedAt'>,
) {
  const flags = new Set<string>()
  if (collection.isPinned) flags.add('PINNED')
  if (hoursSince(collection.createdAt) < NEW_HOURS) flags.add('NEW')
  if (hoursSince(collection.lastStoryAddedAt) < UPDATED_HOURS) flags.add('UPDATED')
  return flags
}

/** Not a number without a readable time, so that every comparison fails. */
const hoursSince = (time: string | null | undefined) => -deltaDate(time, null, { unit: 'hours' })

/** What events say about the terms of a collection. */
export const describeCollection = (collection?: CollectionSimple | null) => ({
  additional_info: collection?.id,
  collection_premium: collection?.premiumInfo ? 'yes' : 'no',
  collection_paid: collection?.productInfo ? 'yes' : 'no',
})
