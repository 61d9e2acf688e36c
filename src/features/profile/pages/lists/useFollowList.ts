import type { WatchQueryFetchPolicy } from '@apollo/client'
import { usePagedList } from '@/core/data/paging/usePagedList'
import { useFindAllFollowersByObjectIDAndObjectTypeQuery } from '../../operations/FindAllFollowersByObjectIDAndObjectTypeQuery'
import { useFindAllUsersFollowedByUserIDQuery } from '../../operations/FindAllUsersFollowedByUserIDQuery'

interface Options {
  profile?: { __typename: 'User' | 'Publisher'; id: string } | null
  kind: 'follower' | 'following'
  fetchPolicy?: WatchQueryFetchPolicy
}

const firstPage = { cursor: '1', cursorType: 'PAGE', size: 10 } as const

/** Who follows a profile, or whom it follows. Nothing is asked before the profile is known. */
export function useFollowList({ profile, kind, fetchPolicy }: Options) {
  const id = profile?.id ?? ''
  const objectType = profile?.__typename === 'Publisher' ? 'PUBLISHER' : 'USER'
  const options = { fetchPolicy, notifyOnNetworkStatusChange: true }
  const followers = usePagedList(
    useFindAllFollowersByObjectIDAndObjectTypeQuery({
      ...options,
      variables: { objectID: id, objectType, ...firstPage },
      skip: !id || kind !== 'follower',
    }),
    'FindAllFollowersByObjectIDAndObjectType',
  )
  const following = usePagedList(
    useFindAllUsersFollowedByUserIDQuery({
      ...options,
      variables: { userID: id, ...firstPage },
      skip: !id || kind !== 'following',
    }),
    'FindAllUsersFollowedByUserID',
  )
  return kind === 'follower' ? followers : following
}
