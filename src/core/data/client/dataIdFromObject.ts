import { defaultDataIdFromObject, type StoreObject } from '@apollo/client'

/** These types share their `_key` with other records, so `id` comes first. */
const TYPES_BY_ID = new Set(['AudioStory', 'QuickStory', 'Video', 'Snap', 'VideoStory'])

/** Under which id the cache files a record. Counters and the reader's own marks are written by it. */
export function dataIdFromObject(record: Readonly<StoreObject>): string | undefined {
  const key = recordKey(record)
  if (key) return `${record.__typename}:${key}`
  // An empty id is no identity: records that share it would overwrite each other.
  return record.id === '' ? undefined : defaultDataIdFromObject(record)
}

function recordKey(record: Readonly<StoreObject>): string | undefined {
  const { __typename: type, id, slug, updatedAt, storyID, storyType, objectType, objectID } = record
  if (type === 'StoryStatistic' && storyID && storyType) return `${storyID}:${storyType}`
  if (type === 'Collection' && slug) return updatedAt ? `${slug}:${updatedAt}` : String(slug)
  if (type === 'ContentFeedItem' && objectType && objectID) return `${objectType}:${objectID}`

  const key =
    (TYPES_BY_ID.has(type ?? '') && id) ||
    record._key ||
    id ||
    record.uid ||
    record.argsId ||
    objectID
  if (!key) return undefined
  // A comment's place at the top belongs to one list only.
  return type === 'Comment' && 'isPinned' in record ? `Pin:${key}` : String(key)
}
