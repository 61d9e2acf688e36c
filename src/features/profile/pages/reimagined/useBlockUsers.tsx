import { useState } from 'react'
import { isHeldForReplay } from '@/core/data/client/refusals'
import type { BlockUser, UnblockUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import {
  BLOCK_FAILED,
  BLOCK_LIMIT,
  BLOCK_LIMIT_REACHED,
  describeRefusedBlock,
} from '@/features/comments/blockRefusals'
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
  },
  unblock: {
    mutation: UnblockUserMutation.mutation,
    title: 'Konfirmasi',
    message: 'Apakah kamu yakin akan membuka blokir pengguna ini?',
    done: 'Berhasil membuka blokir pengguna',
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

  /** Answers what the reader is told when it wasn't done. */
  async function send(kind: Kind) {
    if (kind === 'block' && blockedUserIDs.length >= BLOCK_LIMIT) return BLOCK_LIMIT_REACHED
    const { data: answer } = await client.mutate<Partial<BlockUser & UnblockUser>>({
      mutation: steps[kind].mutation,
      variables: { userID: blockedUserID },
    })
    if (!(answer?.BlockUser ?? answer?.UnblockUser)) return BLOCK_FAILED
    updateBlockedUserIDs(client.cache, ids => {
      const others = ids.filter(id => id !== blockedUserID)
      return kind === 'block' ? [...others, blockedUserID] : others
    })
  }

  async function proceed(kind: Kind) {
    const tell = (refusal?: string) =>
      triggerAlert({
        message: refusal ?? steps[kind].done,
        variant: refusal ? 'danger' : 'success',
      })
    await send(kind).then(tell, error => {
      // A held request is sent again, once the reader has logged in or agreed.
      if (!isHeldForReplay(error)) tell(describeRefusedBlock(error))
    })
    dismiss()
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
