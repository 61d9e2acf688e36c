import type { ApolloCache, ApolloClient } from '@apollo/client'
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
  const write = writeTogether(client.cache)
  const requests = objects.flatMap(variables => queries.map(query => ({ query, variables })))
  for (const request of requests) {
    if (client.readQuery(request)) continue
    // Past the cache, which would keep what it reads back for each answer.
    client.query({ ...request, fetchPolicy: 'no-cache' }).then(
      ({ data }) => data && write({ ...request, data }),
      // After a failure the card asks for itself.
      () => {},
    )
  }
}

/** Answers share requests. What has come at once is written at once: each write has all cards look again. */
function writeTogether(cache: ApolloCache) {
  const answers: Parameters<typeof cache.writeQuery>[0][] = []
  const writeAll = () =>
    cache.batch({
      update: () => answers.splice(0).forEach(answer => void cache.writeQuery(answer)),
    })
  return (answer: (typeof answers)[number]) => {
    if (answers.push(answer) === 1) setTimeout(writeAll)
  }
}
