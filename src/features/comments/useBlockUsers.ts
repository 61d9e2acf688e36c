import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { writeBlock } from './writeBlock'

/** Whether the reader has blocked a user, with functions to block and unblock them. */
export function useBlockUsers({ userID }: { userID?: string | null }) {
  const { data, loading, client } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const blockedUserIDs = data?.FindCurrentUser?.blockedUserIDs ?? []
  return {
    isUserBlocked: !loading && Boolean(userID) && blockedUserIDs.includes(userID ?? ''),
    blockedUserIDs,
    loading,
    blockUser: () => writeBlock(client, userID ?? '', true),
    unBlockUser: () => writeBlock(client, userID ?? '', false),
  }
}
