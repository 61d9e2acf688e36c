import type { ApolloClient } from '@apollo/client'
import { AuthHelper } from '@/core/data/AuthHelper'
import { isStoredForReplay } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
import type { CurrentUser, FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from './FindCurrentUserQuery'

/** Fetches the signed-in user from the server. Null if nobody is signed in. */
export async function queryCurrentUser(client: Pick<ApolloClient, 'query'>) {
  const { query } = FindCurrentUserQuery
  const { data } = await client.query<FindCurrentUser>({
    query,
    fetchPolicy: 'network-only',
    context: lookUpContext,
  })
  return data?.FindCurrentUser
}

/**
 * For the `catch` of a mutation that changes the signed-in user. If the server has the change, only the response was
 * lost, and this resolves to true. Otherwise it throws the failure again.
 */
export function succeedIfSaved(
  client: Pick<ApolloClient, 'query'>,
  isChanged: (user: CurrentUser) => boolean,
) {
  // This runs when the mutation is sent. If it fails because another user has logged in, their record says nothing.
  const { readerID } = AuthHelper
  return async (failure: unknown) => {
    if (isStoredForReplay(failure as DataError)) throw failure
    const user = await lookUpOutcome(() => queryCurrentUser(client))
    const isSameUser = !readerID || user?.id === readerID
    if (user && isSameUser && isChanged(user)) return true
    throw failure
  }
}
