import type { ApolloCache } from '@apollo/client'
import type { CurrentUser, FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from './FindCurrentUserQuery'

/**
 * Updates the signed-in user in the cache after a mutation whose response doesn't contain the user, so that all
 * screens show the change.
 */
export function patchCurrentUser(
  cache: ApolloCache,
  changesOf: (user: CurrentUser) => Partial<CurrentUser>,
) {
  cache.updateQuery<FindCurrentUser>({ query: FindCurrentUserQuery.query }, cached => {
    const user = cached?.FindCurrentUser
    return user ? { FindCurrentUser: { ...user, ...changesOf(user) } } : undefined
  })
}
