import { defaultDataIdFromObject, type StoreObject } from '@apollo/client'

/** Records of these types are identified by `id`, because several of them can have the same `_key`. */
const TYPES_BY_ID = new Set(['AudioStory', 'QuickStory', 'Video', 'Snap', 'VideoStory'])

/** The id of a record in the cache. `cache.identify` returns this id, too. */
export function dataIdFromObject(record: Readonly<StoreObject>): string | undefined {
  const key = recordKey(record)
  if (key) return `${record.__typename}:${key}`
  // Without this all records with an empty id would overwrite each other in the cache.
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
  // A comment is pinned in one list only. So a comment with the field `isPinned` gets a separate cache entry. Otherwise
  // it would appear as pinned in other lists, too.
  return type === 'Comment' && 'isPinned' in record ? `Pin:${key}` : String(key)
}
