import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { ModalAcceptInvitationPublisher } from '@/features/notifications/ModalAcceptInvitationPublisher'
import { t } from '@/shell/texts'
import { AccountServiceRejection } from '../login/accountService'
import { useSendOnce } from '../login/useSendOnce'
import { useStickyAlert } from '../login/useStickyAlert'
import { useConfirmPublisherUserByInvitationTokenMutation } from '../operations/ConfirmPublisherUserByInvitationTokenMutation'
import { useIsPublisherUserInvitationValidByInvitationTokenQuery } from '../operations/IsPublisherUserInvitationValidByInvitationTokenQuery'
import { getJoinedMessage, invitationFailure } from './invitationTexts'
import { isInvitationUsed } from './isInvitationUsed'
import type { Invitation } from './readInvitation'

interface Props {
  invitation: Invitation
  onClose: () => void
  /** Called when the request to accept the invitation has ended, also if it failed. */
  onSettled: () => void
}

/** Asks the reader to accept the invitation, once the server has confirmed that it is still valid. */
export function InvitationConfirmation({ invitation, onClose, onSettled }: Props) {
  const alert = useStickyAlert()
  const variables = { invitationToken: invitation.token }
  const [accept, { client }] = useConfirmPublisherUserByInvitationTokenMutation({ variables })
  const { sendOnce, isSending } = useSendOnce()

  const closeInvalid = () => {
    alert.failure(invitationFailure)
    onClose()
  }
  const { data } = useIsPublisherUserInvitationValidByInvitationTokenQuery({
    variables,
    fetchPolicy: 'no-cache',
    onCompleted: result => result.IsPublisherUserInvitationValidByInvitationToken || closeInvalid(),
    onError: closeInvalid,
  })

  const confirm = async () => {
    if (isSending) return
    const send = async () => {
      const { data: result } = await accept()
      if (!result?.ConfirmPublisherUserByInvitationToken) throw new AccountServiceRejection(200)
    }
    await sendOnce(send, () => isInvitationUsed(client, invitation.token)).then(
      () => alert.success(getJoinedMessage(invitation.level)),
      failure =>
        alert.failure(
          getErrorMessage(failure).includes('not allowed')
            ? t('common:not-authorized', 'Anda tidak memiliki akses')
            : invitationFailure,
        ),
    )
    onClose()
    onSettled()
  }

  if (!data?.IsPublisherUserInvitationValidByInvitationToken) return null
  return (
    <ModalAcceptInvitationPublisher
      invitationData={{ publisher: invitation.publisher ?? '', type: invitation.level }}
      loading={isSending}
      onConfirm={confirm}
      onClose={onClose}
    />
  )
}
