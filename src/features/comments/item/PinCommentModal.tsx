import type { CompactComment } from '@/core/data/types'
import { t } from '@/shell/texts'
import { ModalCard, Text } from '@/uikit'
import { usePinCommentHandler } from './usePinCommentHandler'

interface Props {
  comment: CompactComment
  isPinned: boolean
  onClose: () => void
}

export function PinCommentModal({ comment, isPinned, onClose }: Props) {
  const { pin, unpin } = usePinCommentHandler(comment)
  const name = isPinned ? 'unpin' : 'pin'
  const proceed = () => {
    if (isPinned) unpin()
    else pin()
    onClose()
  }
  return (
    <ModalCard
      width="90%"
      height={isPinned ? '225px' : '250px'}
      title={t(`comment:${name}-modal-title`)}
      onClose={onClose}
      actions={{
        cancel: { text: 'Batal', onClick: onClose },
        proceed: { text: t(`comment:${name}`), onClick: proceed },
      }}
    >
      <Text>{t(`comment:${name}-modal-text`)}</Text>
    </ModalCard>
  )
}
