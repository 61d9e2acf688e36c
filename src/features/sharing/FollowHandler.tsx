import type { ApolloCache } from '@apollo/client'
import type { ReactNode } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useAlert } from '@/shell/alerts/first'
import { useFollowMutation } from './operations/FollowMutation'
import { useIsUserFollowingObjectIDAndObjectTypeQuery } from './operations/IsUserFollowingObjectIDAndObjectTypeQuery'
import { useUnfollowMutation } from './operations/UnfollowMutation'
import { type Followed, updateFollowingStatusCache } from './updateFollowingStatusCache'
import { useFollowFailure } from './useFollowFailure'

interface Props extends Followed {
  onUpdate?: (isFollowing: boolean, cache: ApolloCache) => void
  children: (
    toggleFollow: () => Promise<unknown>,
    isFollowing: boolean,
    loading: boolean,
  ) => ReactNode
}

/** The logic behind a follow button of the classic screens. */
export function FollowHandler({ objectID, objectType, onUpdate, children }: Props) {
  const object = { objectID, objectType }
  const onError = useFollowFailure(object, useAlert().triggerAlert)
  const [follow, following] = useFollowMutation({
    update: updateFollowingStatusCache({ ...object, onUpdate, isFollowing: true }),
    onError,
  })
  const [unfollow, unfollowing] = useUnfollowMutation({
    update: updateFollowingStatusCache({ ...object, onUpdate, isFollowing: false }),
    onError,
  })
  const user = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true }).data?.FindCurrentUser
  const flag = useIsUserFollowingObjectIDAndObjectTypeQuery({
    variables: object,
    skip: !user,
    errorPolicy: 'ignore',
    notifyOnNetworkStatusChange: true,
  })
  // A skipped query keeps the answer to the reader before.
  const isFollowing = Boolean(user && flag.data?.IsUserFollowingObjectIDAndObjectType)

  return children(
    () => (isFollowing ? unfollow : follow)({ variables: { follow: object } }),
    isFollowing,
    flag.loading || following.loading || unfollowing.loading,
  )
}
