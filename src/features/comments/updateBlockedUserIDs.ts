import type { ApolloCache } from '@apollo/client'
import type { FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'

/** Changes the reader's own list of blocked users where every screen reads it. */
export function updateBlockedUserIDs(cache: ApolloCache, change: (ids: string[]) => string[]) {
  cache.updateQuery<FindCurrentUser>({ query: FindCurrentUserQuery.query }, reader => {
    const user = reader?.FindCurrentUser
    if (!user) return undefined
    return { FindCurrentUser: { ...user, blockedUserIDs: change(user.blockedUserIDs ?? []) } }
  })
}
