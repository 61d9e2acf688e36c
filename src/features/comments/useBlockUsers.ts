import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { blockOrUnblock } from './blockOrUnblock'

/** Whether the reader has blocked a user, with functions to block and unblock them. */
export function useBlockUsers({ userID }: { userID?: string | null }) {
  const { data, loading, client } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const blockedUserIDs = data?.FindCurrentUser?.blockedUserIDs ?? []
  return {
    isUserBlocked: !loading && Boolean(userID) && blockedUserIDs.includes(userID ?? ''),
    blockedUserIDs,
    loading,
    blockUser: () => blockOrUnblock(client, userID ?? '', true),
    unBlockUser: () => blockOrUnblock(client, userID ?? '', false),
  }
}
