import { getString, setString } from '@/core/data/store'

/** The key contains the user's id, because several writers may use the same phone. */
const keyOf = (userID: string) => (userID ? `popupSharedList:${userID}` : 'popupSharedList')

/** The stories whose writer has been invited to share them. Null if the stored value can't be parsed. */
function readStoryIDs(userID: string): unknown[] | null {
  try {
    const ids: unknown = JSON.parse(getString(keyOf(userID)) || '[]')
    return Array.isArray(ids) ? ids : null
  } catch {
    return null
  }
}

export const getIsStorySharedFlag = (userID: string, storyID: string) =>
  readStoryIDs(userID)?.includes(storyID) ?? false

export function storeUserShareFlag(userID: string, storyID: string) {
  const ids = readStoryIDs(userID)
  if (!ids || ids.includes(storyID)) return
  setString(keyOf(userID), JSON.stringify([...ids, storyID]))
}
