import { usePagedList } from '@/core/data/paging/usePagedList'
import { useRefetchCachedList } from '@/core/data/paging/useRefetchCachedList'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { useFindAllFollowersByObjectIDAndObjectTypeQuery } from '../../operations/FindAllFollowersByObjectIDAndObjectTypeQuery'
import { useFindAllUsersFollowedByUserIDQuery } from '../../operations/FindAllUsersFollowedByUserIDQuery'

interface Options {
  profile?: { __typename: 'User' | 'Publisher'; id: string } | null
  kind: 'follower' | 'following'
}

const firstPage = { cursor: '1', cursorType: 'PAGE', size: 10 } as const

/** The followers of a profile, or the users that it follows. Nothing is fetched before the profile has loaded. */
export function useFollowList({ profile, kind }: Options) {
  const id = profile?.id ?? ''
  const objectType = profile?.__typename === 'Publisher' ? 'PUBLISHER' : 'USER'
  const options = { notifyOnNetworkStatusChange: true }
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
  const list = kind === 'follower' ? followers : following
  // Following somebody doesn't update the cached lists, so each visit refetches them.
  useRefetchCachedList(list, id ? `${kind} ${id}` : null)
  useOnPageReturn(() => {
    if (id) list.refetchAllPages()
  })
  return list
}
