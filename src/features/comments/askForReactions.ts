import type { ApolloClient } from '@apollo/client'
import type { CountReactionOnObjectVariables } from '@/core/data/types'
import CountReactionOnObjectQuery from './operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from './operations/FindCurrentUserReactionOnObjectQuery'

/** Asked together they share requests, and each card is drawn once, with its count. */
export function askForReactions(
  client: ApolloClient,
  objects: CountReactionOnObjectVariables[],
  { isSignedIn }: { isSignedIn: boolean },
) {
  const queries = [CountReactionOnObjectQuery.query]
  if (isSignedIn) queries.push(FindCurrentUserReactionOnObjectQuery.query)
  for (const variables of objects) {
    // After a failure the card asks for itself.
    for (const query of queries) client.query({ query, variables }).catch(() => {})
  }
}
