import type { ApolloCache, ApolloClient } from '@apollo/client'
import type { CountReactionOnObjectVariables } from '@/core/data/types'
import CountReactionOnObjectQuery from '../operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from '../operations/FindCurrentUserReactionOnObjectQuery'

/**
 * Fetches the reactions for many cards together. That takes fewer requests, and each card renders once, with its count.
 */
export function fetchReactions(
  client: ApolloClient,
  objects: CountReactionOnObjectVariables[],
  { isSignedIn }: { isSignedIn: boolean },
) {
  const queries = [CountReactionOnObjectQuery.query]
  if (isSignedIn) queries.push(FindCurrentUserReactionOnObjectQuery.query)
  const write = createBatchedWrite(client.cache)
  const requests = objects.flatMap(variables => queries.map(query => ({ query, variables })))
  for (const request of requests) {
    if (client.readQuery(request)) continue
    // `no-cache`, because the responses are written to the cache together. With another `fetchPolicy` the client would
    // also write each response itself, and read it back.
    client.query({ ...request, fetchPolicy: 'no-cache' }).then(
      ({ data }) => data && write({ ...request, data }),
      // After a failure the card fetches its reactions itself.
      () => {},
    )
  }
}

/**
 * Writes all responses that arrive together in one batch, because each write to the cache makes all cards read their
 * data again.
 */
function createBatchedWrite(cache: ApolloCache) {
  const responses: Parameters<typeof cache.writeQuery>[0][] = []
  const writeAll = () =>
    cache.batch({
      update: () => responses.splice(0).forEach(response => void cache.writeQuery(response)),
    })
  return (response: (typeof responses)[number]) => {
    if (responses.push(response) === 1) setTimeout(writeAll)
  }
}
