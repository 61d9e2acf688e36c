import type { ApolloCache } from '@apollo/client'
import type { CurrentUser, FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from './FindCurrentUserQuery'

/** For writes whose answer doesn't hold the reader's record: every page sees the change at once. */
export function patchCurrentUser(
  cache: ApolloCache,
  changesOf: (user: CurrentUser) => Partial<CurrentUser>,
) {
  cache.updateQuery<FindCurrentUser>({ query: FindCurrentUserQuery.query }, known => {
    const user = known?.FindCurrentUser
    return user ? { FindCurrentUser: { ...user, ...changesOf(user) } } : undefined
  })
}
