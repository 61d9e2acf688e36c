import type { ApolloClient } from '@apollo/client'
import type { CountReactionOnObjectVariables } from '@/core/data/types'
import CountReactionOnObjectQuery from '../operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from '../operations/FindCurrentUserReactionOnObjectQuery'

/** Asked together they share requests, and each card is drawn once, with its count. */
export function askForReactions(
  client: ApolloClient,
  objects: CountReactionOnObjectVariables[],
  { isSignedIn }: { isSignedIn: boolean },
) {
  const queries = [CountReactionOnObjectQuery.query]
  if (isSignedIn) queries.push(FindCurrentUserReactionOnObjectQuery.query)
  const requests = objects.flatMap(variables => queries.map(query => ({ query, variables })))
  for (const request of requests) {
    if (client.readQuery(request)) continue
    // Past the cache, which would keep what it reads back for each answer.
    client.query({ ...request, fetchPolicy: 'no-cache' }).then(
      ({ data }) => data && client.writeQuery({ ...request, data }),
      // After a failure the card asks for itself.
      () => {},
    )
  }
}
