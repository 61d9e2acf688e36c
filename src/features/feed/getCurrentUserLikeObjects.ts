import type { ApolloClient, FetchPolicy } from '@apollo/client'
import type { LikeInput } from '@/core/data/schemaTypes'
import type {
  DoesCurrentUserLikeObjects,
  DoesCurrentUserLikeObjectsVariables,
  FindCurrentUser,
  IsCurrentUserLikeObjectIDAndObjectType,
  IsCurrentUserLikeObjectIDAndObjectTypeVariables,
} from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import DoesCurrentUserLikeObjectsQuery from '@/features/home/operations/DoesCurrentUserLikeObjectsQuery'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'

export interface LikeAnswer {
  list: NonNullable<DoesCurrentUserLikeObjects['DoesCurrentUserLikeObjects']>
  /** The cache has said so before, and the reader may have changed his mind since. */
  isReplay: boolean
}

/** The cards get to draw first. */
const WRITE_DELAY = 400

/**
 * Asks once for all objects of a page which of them the reader likes, so that their like buttons find
 * the answer in the cache. Nobody waits for it, and a failure only leaves the buttons to themselves.
 */
export async function getCurrentUserLikeObjects({
  client,
  likeObjects,
}: {
  client: ApolloClient
  likeObjects: LikeInput[]
}) {
  try {
    const { data } = await client.query<FindCurrentUser>({ query: FindCurrentUserQuery.query })
    if (!data?.FindCurrentUser?.id || likeObjects.length === 0) return
    writeToQuery(client, await askForLikes(client, likeObjects))
  } catch {
    // The like buttons then show what the cache knows.
  }
}

export async function askForLikes(
  client: ApolloClient,
  objects: LikeInput[],
  fetchPolicy: FetchPolicy = 'cache-first',
): Promise<LikeAnswer> {
  const request = { query: DoesCurrentUserLikeObjectsQuery.query, variables: { objects } }
  const isReplay = fetchPolicy === 'cache-first' && client.readQuery(request) !== null
  const { data } = await client.query<
    DoesCurrentUserLikeObjects,
    DoesCurrentUserLikeObjectsVariables
  >({ ...request, fetchPolicy })
  return { list: data?.DoesCurrentUserLikeObjects ?? [], isReplay }
}

/**
 * Writes what is liked. What isn't gets no entry, which reads the same. An unlike that the answer
 * can't know of stays: one from before a replay, and one from the time between answer and writing.
 */
export function writeToQuery(client: ApolloClient, { list, isReplay }: LikeAnswer) {
  const liked = list.filter(({ userFlag }) => userFlag?.isLiked).map(entryOf)
  const outdated = new Set(isReplay ? [] : liked.filter(entry => isUnliked(client, entry)))
  setTimeout(() => {
    for (const entry of liked) {
      if (isUnliked(client, entry) && !outdated.has(entry)) continue
      client.writeQuery<IsCurrentUserLikeObjectIDAndObjectType, LikeEntry['variables']>({
        ...entry,
        data: { IsCurrentUserLikeObjectIDAndObjectType: true },
      })
    }
  }, WRITE_DELAY)
}

type LikeEntry = ReturnType<typeof entryOf>

const entryOf = ({ objectID, objectType }: IsCurrentUserLikeObjectIDAndObjectTypeVariables) => ({
  query: IsCurrentUserLikeObjectIDAndObjectTypeQuery.query,
  variables: { objectID, objectType },
})

const isUnliked = (client: ApolloClient, entry: LikeEntry) =>
  client.readQuery<IsCurrentUserLikeObjectIDAndObjectType>(entry)
    ?.IsCurrentUserLikeObjectIDAndObjectType === false
