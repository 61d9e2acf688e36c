import type { ApolloCache } from '@apollo/client'
import { FollowObjectType } from '@/core/data/schemaTypes'
import type {
  FindCountFollowedByUserIDAndObjectType,
  FindCountFollowerByObjectIDAndObjectType,
  FindCurrentUser,
  IsUserFollowingObjectIDAndObjectType,
  IsUserFollowingObjectIDAndObjectTypeVariables,
} from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import FindCountFollowedByUserIDAndObjectTypeQuery from '@/features/profile/operations/FindCountFollowedByUserIDAndObjectTypeQuery'
import { crashReporter } from '@/platform/crashReporter'
import FindCountFollowerByObjectIDAndObjectTypeQuery from './operations/FindCountFollowerByObjectIDAndObjectTypeQuery'
import IsUserFollowingObjectIDAndObjectTypeQuery from './operations/IsUserFollowingObjectIDAndObjectTypeQuery'

export type Followed = IsUserFollowingObjectIDAndObjectTypeVariables

interface Options extends Followed {
  isFollowing: boolean
  onUpdate?: (isFollowing: boolean, cache: ApolloCache) => void
}

/**
 * Returns the cache update for a follow or unfollow. It changes whether the reader follows the object, and the object's
 * number of followers if that is cached.
 */
export const updateFollowingStatusCache =
  ({ isFollowing, objectID, objectType, onUpdate }: Options) =>
  (cache: ApolloCache) => {
    const followed = { objectID, objectType }
    onUpdate?.(isFollowing, cache)
    report('Error when update user following status', () =>
      writeFollowingFlag(cache, followed, isFollowing),
    )
    updateFollowerCountCache(isFollowing, followed, cache)
  }

/** Updates the cached number of the object's followers and, if it is a user, of the users whom the reader follows. */
export function updateFollowerCountCache(
  isFollowing: boolean,
  variables: Followed,
  cache: ApolloCache,
) {
  const change = isFollowing ? 1 : -1
  report('Error when update follower count', () => {
    const known = readFollowerCount(cache, variables)
    if (typeof known === 'number') writeFollowerCount(cache, variables, known + change)
    if (variables.objectType === FollowObjectType.USER) changeOwnCount(cache, change)
  })
}

function changeOwnCount(cache: ApolloCache, change: number) {
  const reader = cache.readQuery<FindCurrentUser>({ query: FindCurrentUserQuery.query })
  const variables = { userID: reader?.FindCurrentUser?.id, objectType: FollowObjectType.USER }
  const query = FindCountFollowedByUserIDAndObjectTypeQuery.query
  cache.updateQuery<FindCountFollowedByUserIDAndObjectType>({ query, variables }, known => {
    const count = known?.FindCountFollowedByUserIDAndObjectType
    if (typeof count !== 'number') return undefined
    return { FindCountFollowedByUserIDAndObjectType: Math.max(count + change, 0) }
  })
}

export const writeFollowingFlag = (cache: ApolloCache, variables: Followed, isFollowing: boolean) =>
  cache.writeQuery<IsUserFollowingObjectIDAndObjectType>({
    query: IsUserFollowingObjectIDAndObjectTypeQuery.query,
    variables,
    data: { IsUserFollowingObjectIDAndObjectType: isFollowing },
  })

export const readFollowerCount = (cache: ApolloCache, variables: Followed) =>
  cache.readQuery<FindCountFollowerByObjectIDAndObjectType>({
    query: FindCountFollowerByObjectIDAndObjectTypeQuery.query,
    variables,
  })?.FindCountFollowerByObjectIDAndObjectType

export const writeFollowerCount = (cache: ApolloCache, variables: Followed, count: number) =>
  cache.writeQuery<FindCountFollowerByObjectIDAndObjectType>({
    query: FindCountFollowerByObjectIDAndObjectTypeQuery.query,
    variables,
    // A cached 0 may be from before the reader's follow was saved. After an unfollow it would become -1.
    data: { FindCountFollowerByObjectIDAndObjectType: Math.max(count, 0) },
  })

function report(what: string, step: () => void) {
  try {
    step()
  } catch (error) {
    crashReporter.message(`${what}. Full error: ${(error as Error).message}`, { level: 'error' })
  }
}
