import type { ApolloClient } from '@apollo/client'

/** Whether a field of the API contains the signed-in user's own state, such as a like, a follow or a vote. */
export const isUserField = (field: string) =>
  /CurrentUser|IsUserFollowing|FindAllUserVotes/.test(field)

/**
 * Whether the cache has a signed-in user. When a REST request ends the session, the user stays in the cache, and no
 * screen offers a login until `removeReaderFromCache` is called.
 */
export function isReaderCached({ client }: { client: ApolloClient }) {
  let isCached = false
  client.cache.modify({
    fields: {
      FindCurrentUser(reader) {
        isCached = Boolean(reader)
        return reader
      },
    },
  })
  return isCached
}

/**
 * Removes the user from the cache, so that screens for members show the login instead. The user's likes, follows and
 * lists are removed, too, because another user may log in next.
 */
export function removeReaderFromCache({ client }: { client: ApolloClient }) {
  client.cache.modify({
    fields(value, { fieldName, DELETE }) {
      if (fieldName === 'FindCurrentUser') return null
      return isUserField(fieldName) ? DELETE : value
    },
  })
}
