import type { ApolloCache } from '@apollo/client'
import type { ReactNode } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useAlert } from '@/shell/alerts/first'
import { useFollowOrUnfollow } from './followOrUnfollow'
import { useIsUserFollowingObjectIDAndObjectTypeQuery } from './operations/IsUserFollowingObjectIDAndObjectTypeQuery'
import { type Followed, updateFollowingStatusCache } from './updateFollowingStatusCache'

interface Props extends Followed {
  onUpdate?: (isFollowing: boolean, cache: ApolloCache) => void
  children: (
    toggleFollow: () => Promise<unknown>,
    isFollowing: boolean,
    loading: boolean,
  ) => ReactNode
}

/** The logic behind the follow buttons of the classic interface, and of components that both interfaces use. */
export function FollowHandler({ objectID, objectType, onUpdate, children }: Props) {
  const object = { objectID, objectType }
  const { send, isSending } = useFollowOrUnfollow(useAlert().triggerAlert)
  const user = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true }).data?.FindCurrentUser
  const flag = useIsUserFollowingObjectIDAndObjectTypeQuery({
    variables: object,
    skip: !user,
    errorPolicy: 'ignore',
    notifyOnNetworkStatusChange: true,
  })
  // After a logout `flag` is skipped, but its `data` is still that of the previous reader.
  const isFollowing = Boolean(user && flag.data?.IsUserFollowingObjectIDAndObjectType)

  const toggleFollow = () => {
    const next = { ...object, isFollowing: !isFollowing }
    return send({ ...next, update: updateFollowingStatusCache({ ...next, onUpdate }) })
  }
  return children(toggleFollow, isFollowing, flag.loading || isSending)
}
