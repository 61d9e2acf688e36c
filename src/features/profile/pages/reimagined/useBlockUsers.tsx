import { useEffect, useRef, useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { BLOCK_LIMIT, blockLimitReached, blockOrUnblock } from '@/features/comments/blockOrUnblock'
import { useAlert } from '@/shell/alerts/second'
import { ConfirmationDialog, useBottomSheetContext } from '@/uikit2'

const dialogTexts = {
  block: {
    title: 'Perhatian !',
    message:
      'Kamu tidak akan dapat melihat konten dan komentar dari pengguna ini. Apakah kamu yakin blokir pengguna ini?',
  },
  unblock: {
    title: 'Konfirmasi',
    message: 'Apakah kamu yakin akan membuka blokir pengguna ini?',
  },
}

type Kind = keyof typeof dialogTexts

/** Blocks and unblocks a user, each after a confirmation in the bottom sheet, and shows a banner with the result. */
export function useBlockUsers({ blockedUserID }: { blockedUserID: string }) {
  const { triggerAlert } = useAlert()
  const { bottomSheetRef } = useBottomSheetContext()
  const { data, client } = useFindCurrentUserQuery()
  const blockedUserIDs = data?.FindCurrentUser?.blockedUserIDs ?? []
  const dismiss = () => bottomSheetRef?.current?.dismiss()

  async function proceed(kind: Kind) {
    const isBlock = kind === 'block'
    const notice =
      isBlock && blockedUserIDs.length >= BLOCK_LIMIT
        ? blockLimitReached
        : await blockOrUnblock(client, blockedUserID, isBlock)
    if (notice) triggerAlert(notice)
  }

  function confirm(kind: Kind) {
    if (!blockedUserID) return
    bottomSheetRef?.current?.present({
      Component: BlockUserConfirmationDialog,
      props: { ...dialogTexts[kind], onClose: dismiss, onProceed: () => proceed(kind) },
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
  // In the state of the dialog, because an open bottom sheet gets no new props.
  const [loading, setLoading] = useState(false)
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  const proceed = () => {
    setLoading(true)
    void onProceed().finally(() => {
      setLoading(false)
      // The reader may have closed this sheet and opened another one.
      if (isMounted.current) onClose()
    })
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
