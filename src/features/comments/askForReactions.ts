import type { ApolloClient } from '@apollo/client'
import type { CountReactionOnObjectVariables } from '@/core/data/types'
import CountReactionOnObjectQuery from './operations/CountReactionOnObjectQuery'
import FindCurrentUserReactionOnObjectQuery from './operations/FindCurrentUserReactionOnObjectQuery'

/** Asked together they share requests, and each card is drawn once, with its count. */
export async function askForReactions(
  client: ApolloClient,
  objects: CountReactionOnObjectVariables[],
  { isSignedIn }: { isSignedIn: boolean },
) {
  const queries = [CountReactionOnObjectQuery.query]
  if (isSignedIn) queries.push(FindCurrentUserReactionOnObjectQuery.query)
  const requests = objects.flatMap(variables => queries.map(query => ({ query, variables })))
  const answers = await Promise.all(
    requests
      .filter(request => !client.readQuery(request))
      .map(async request => {
        // Past the cache, which would keep what it has read back for each answer.
        const { data } = await client
          .query({ ...request, fetchPolicy: 'no-cache' })
          // The card asks for itself then.
          .catch(() => ({ data: undefined }))
        return { ...request, data }
      }),
  )
  client.cache.batch({
    update(cache) {
      for (const { data, ...request } of answers) if (data) cache.writeQuery({ ...request, data })
    },
  })
}
