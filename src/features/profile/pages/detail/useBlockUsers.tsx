import { useState } from 'react'
import { isHeldForReplay } from '@/core/data/client/refusals'
import type { BlockUser, UnblockUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { BLOCK_FAILED, BLOCK_LIMIT, BLOCK_LIMIT_REACHED } from '@/features/comments/blockRefusals'
import BlockUserMutation from '@/features/comments/operations/BlockUserMutation'
import UnblockUserMutation from '@/features/comments/operations/UnblockUserMutation'
import { updateBlockedUserIDs } from '@/features/comments/updateBlockedUserIDs'
import { useAlert } from '@/shell/alerts/second'
import { ConfirmationDialog, useBottomSheetContext } from '@/uikit2'

const steps = {
  block: {
    mutation: BlockUserMutation.mutation,
    title: 'Perhatian !',
    message:
      'Kamu tidak akan dapat melihat konten dan komentar dari pengguna ini. Apakah kamu yakin blokir pengguna ini?',
    done: 'Berhasil memblokir pengguna',
    failed: BLOCK_LIMIT_REACHED,
  },
  unblock: {
    mutation: UnblockUserMutation.mutation,
    title: 'Konfirmasi',
    message: 'Apakah kamu yakin akan membuka blokir pengguna ini?',
    done: 'Berhasil membuka blokir pengguna',
    failed: BLOCK_FAILED,
  },
}

type Kind = keyof typeof steps

/** Blocks and unblocks one user, each after a question in the sheet, and tells how it went. */
export function useBlockUsers({ blockedUserID }: { blockedUserID: string }) {
  const { triggerAlert } = useAlert()
  const { bottomSheetRef } = useBottomSheetContext()
  const { data, client } = useFindCurrentUserQuery()
  const blockedUserIDs = data?.FindCurrentUser?.blockedUserIDs ?? []
  const dismiss = () => bottomSheetRef?.current?.dismiss()

  async function send(kind: Kind) {
    if (kind === 'block' && blockedUserIDs.length >= BLOCK_LIMIT) return false
    const { data: answer } = await client.mutate<Partial<BlockUser & UnblockUser>>({
      mutation: steps[kind].mutation,
      variables: { userID: blockedUserID },
    })
    if (!(answer?.BlockUser ?? answer?.UnblockUser)) return false
    updateBlockedUserIDs(client.cache, ids => {
      const others = ids.filter(id => id !== blockedUserID)
      return kind === 'block' ? [...others, blockedUserID] : others
    })
    return true
  }

  async function proceed(kind: Kind) {
    const isDone = await send(kind).catch(error => (isHeldForReplay(error) ? undefined : false))
    dismiss()
    // The reader is asked to log in or to agree, and the request is sent again after that.
    if (isDone === undefined) return
    const { done, failed } = steps[kind]
    triggerAlert({ message: isDone ? done : failed, variant: isDone ? 'success' : 'danger' })
  }

  function confirm(kind: Kind) {
    if (!blockedUserID) return
    const { title, message } = steps[kind]
    bottomSheetRef?.current?.present({
      Component: BlockUserConfirmationDialog,
      props: { title, message, onClose: dismiss, onProceed: () => proceed(kind) },
      options: { mode: 'dynamic' },
    })
  }

  return {
    isUserBlocked: blockedUserIDs.includes(blockedUserID),
    blockUser: () => confirm('block'),
    unBlockUser: () => confirm('unblock'),
  }
}

interface DialogProps {
  title: string
  message: string
  onClose: () => void
  onProceed: () => Promise<void>
}

function BlockUserConfirmationDialog({ title, message, onClose, onProceed }: DialogProps) {
  // The sheet keeps the props that it was presented with.
  const [loading, setLoading] = useState(false)
  const proceed = () => {
    setLoading(true)
    void onProceed().finally(() => setLoading(false))
  }
  return (
    <ConfirmationDialog
      title={title}
      onClose={onClose}
      actions={{
        cancel: { text: 'Batal', onClick: onClose, disabled: loading },
        proceed: { text: loading ? 'Processing...' : 'Ya', onClick: proceed, disabled: loading },
      }}
    >
      {message}
    </ConfirmationDialog>
  )
}
