import { mutationHook } from '@/core/data/queryHooks'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useAlert } from '@/shell/alerts/first'
import BlockUserMutation from './operations/BlockUserMutation'
import UnblockUserMutation from './operations/UnblockUserMutation'
import { updateBlockedUserIDs } from './updateBlockedUserIDs'

const useBlockUserMutation = mutationHook(BlockUserMutation)
const useUnblockUserMutation = mutationHook(UnblockUserMutation)

/** Whether the reader has blocked a user, and how to block or unblock. */
export function useBlockUsers({ userID }: { userID?: string | null }) {
  const { triggerAlert } = useAlert()
  const user = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const [sendBlock, blocking] = useBlockUserMutation()
  const [sendUnblock, unblocking] = useUnblockUserMutation()
  const blockedUserIDs = user.data?.FindCurrentUser?.blockedUserIDs ?? []
  const loading = user.loading || blocking.loading || unblocking.loading
  const tell = (message: string) =>
    triggerAlert({ message, variant: 'success', position: 'sticky' })

  return {
    isUserBlocked: !loading && Boolean(userID) && blockedUserIDs.includes(userID ?? ''),
    blockedUserIDs,
    loading,
    error: user.error ?? blocking.error ?? unblocking.error,
    async blockUser() {
      if (!userID) return false
      const answer = await sendBlock({
        variables: { userID },
        update(cache, { data }) {
          if (!data?.BlockUser) return
          updateBlockedUserIDs(cache, ids => [...ids, userID])
          tell('Berhasil memblokir pengguna')
        },
      })
      return Boolean(answer.data?.BlockUser)
    },
    async unBlockUser() {
      if (!userID) return false
      const answer = await sendUnblock({
        variables: { userID },
        update(cache, { data }) {
          if (!data?.UnblockUser) return
          updateBlockedUserIDs(cache, ids => ids.filter(id => id !== userID))
          tell('Berhasil membuka blokir pengguna')
        },
      })
      return Boolean(answer.data?.UnblockUser)
    },
  }
}
