import type { ApolloClient } from '@apollo/client'
import { isHeldForReplay } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
import type { CurrentUser, FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from './FindCurrentUserQuery'

/** The reader as the server knows them now; null when nobody is signed in. */
export async function askForCurrentUser(client: Pick<ApolloClient, 'query'>) {
  const { query } = FindCurrentUserQuery
  const { data } = await client.query<FindCurrentUser>({
    query,
    fetchPolicy: 'network-only',
    context: lookUpContext,
  })
  return data?.FindCurrentUser
}

/**
 * Takes a failed write to the reader's own record for done if the record shows the change. Otherwise
 * the failure stands.
 */
export const unlessInRecord =
  (client: Pick<ApolloClient, 'query'>, isChanged: (user: CurrentUser) => boolean) =>
  async (failure: unknown) => {
    if (isHeldForReplay(failure as DataError)) throw failure
    const user = await lookUpOutcome(() => askForCurrentUser(client))
    if (user && isChanged(user)) return true
    throw failure
  }
