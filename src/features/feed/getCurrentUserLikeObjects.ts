import type { ApolloClient, FetchPolicy } from '@apollo/client'
import type { LikeInput } from '@/core/data/schemaTypes'
import type {
  DoesCurrentUserLikeObjects,
  DoesCurrentUserLikeObjectsVariables,
  FindCurrentUser,
  IsCurrentUserLikeObjectIDAndObjectType,
  IsCurrentUserLikeObjectIDAndObjectTypeVariables as LikeVariables,
} from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import DoesCurrentUserLikeObjectsQuery from '@/features/home/operations/DoesCurrentUserLikeObjectsQuery'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'

export interface LikesResult {
  list: NonNullable<DoesCurrentUserLikeObjects['DoesCurrentUserLikeObjects']>
  /** Objects that were unliked in the cache before the request was sent. The newer result may overwrite them. */
  earlierUnlikes: LikeInput[]
}

/** In milliseconds. The delay lets the cards render before the likes are written to the cache. */
const WRITE_DELAY = 400

/**
 * Fetches the user's likes for many objects with one query, and writes them to the cache, where the like buttons read
 * them.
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
    writeToQuery(client, await fetchLikes(client, likeObjects))
  } catch {
    // After a failure the like buttons show what is in the cache.
  }
}

export async function fetchLikes(
  client: ApolloClient,
  objects: LikeInput[],
  fetchPolicy: FetchPolicy = 'cache-first',
): Promise<LikesResult> {
  const request = { query: DoesCurrentUserLikeObjectsQuery.query, variables: { objects } }
  const isFromCache = fetchPolicy === 'cache-first' && client.readQuery(request) !== null
  const earlierUnlikes = isFromCache ? [] : objects.filter(object => isUnliked(client, object))
  const { data } = await client.query<
    DoesCurrentUserLikeObjects,
    DoesCurrentUserLikeObjectsVariables
  >({ ...request, fetchPolicy })
  return { list: data?.DoesCurrentUserLikeObjects ?? [], earlierUnlikes }
}

/**
 * Writes the likes to the cache. An object that isn't liked needs no entry. An unlike since the request was sent isn't
 * overwritten, because the result is older.
 */
export function writeToQuery(client: ApolloClient, { list, earlierUnlikes }: LikesResult) {
  const isOverwritten = ({ objectID, objectType }: LikeVariables) =>
    earlierUnlikes.some(other => other.objectID === objectID && other.objectType === objectType)
  setTimeout(() => {
    for (const { objectID, objectType, userFlag } of list) {
      const variables = { objectID, objectType }
      if (!userFlag?.isLiked) continue
      if (isUnliked(client, variables) && !isOverwritten(variables)) continue
      client.writeQuery<IsCurrentUserLikeObjectIDAndObjectType, LikeVariables>({
        query: IsCurrentUserLikeObjectIDAndObjectTypeQuery.query,
        variables,
        data: { IsCurrentUserLikeObjectIDAndObjectType: true },
      })
    }
  }, WRITE_DELAY)
}

const isUnliked = (client: ApolloClient, { objectID, objectType }: LikeVariables) =>
  client.readQuery<IsCurrentUserLikeObjectIDAndObjectType, LikeVariables>({
    query: IsCurrentUserLikeObjectIDAndObjectTypeQuery.query,
    variables: { objectID, objectType },
  })?.IsCurrentUserLikeObjectIDAndObjectType === false
