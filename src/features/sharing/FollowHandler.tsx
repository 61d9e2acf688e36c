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
  const user = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const flag = useIsUserFollowingObjectIDAndObjectTypeQuery({
    variables: object,
    skip: !user.data?.FindCurrentUser,
    errorPolicy: 'ignore',
    notifyOnNetworkStatusChange: true,
  })
  const isFollowing = flag.data?.IsUserFollowingObjectIDAndObjectType ?? false

  return children(
    () => (isFollowing ? unfollow : follow)({ variables: { follow: object } }),
    isFollowing,
    flag.loading || following.loading || unfollowing.loading,
  )
}
