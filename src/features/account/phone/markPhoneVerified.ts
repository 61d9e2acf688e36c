import type { ApolloCache } from '@apollo/client'
import type { FindCurrentUser, VerifyUserPhone } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'

/** The server answers only that the number is verified: the reader's record follows by hand. */
export function markPhoneVerified(cache: ApolloCache, result: { data?: VerifyUserPhone | null }) {
  if (!result.data?.VerifyUserPhone) return
  cache.updateQuery<FindCurrentUser>(
    { query: FindCurrentUserQuery.query },
    known =>
      known?.FindCurrentUser && {
        FindCurrentUser: { ...known.FindCurrentUser, phoneVerified: true },
      },
  )
}
