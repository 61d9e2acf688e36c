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

export interface LikesResult {
  list: NonNullable<DoesCurrentUserLikeObjects['DoesCurrentUserLikeObjects']>
  /** The result comes from the cache, so the user may have unliked an object since. */
  isFromCache: boolean
}

/** In milliseconds. The cards render first. */
const WRITE_DELAY = 400

/**
 * Fetches with one query which objects of a page the user likes, so that their like buttons find the likes in the
 * cache.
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
  const { data } = await client.query<
    DoesCurrentUserLikeObjects,
    DoesCurrentUserLikeObjectsVariables
  >({ ...request, fetchPolicy })
  return { list: data?.DoesCurrentUserLikeObjects ?? [], isFromCache }
}

/**
 * Writes the likes to the cache. An object that isn't liked needs no entry.
 *
 * An unlike that is newer than the result must not be overwritten. If the result comes from the cache (`isFromCache`),
 * every unlike counts as newer. If it comes from the server, only an unlike during `WRITE_DELAY` does.
 */
export function writeToQuery(client: ApolloClient, { list, isFromCache }: LikesResult) {
  const liked = list.filter(({ userFlag }) => userFlag?.isLiked).map(entryOf)
  const outdated = new Set(isFromCache ? [] : liked.filter(entry => isUnliked(client, entry)))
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
