import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { ModalAcceptInvitationPublisher } from '@/features/notifications/ModalAcceptInvitationPublisher'
import { t } from '@/shell/texts'
import { AccountRefusal } from '../login/accountService'
import { useLostAnswer } from '../login/useLostAnswer'
import { useTell } from '../login/useTell'
import { useConfirmPublisherUserByInvitationTokenMutation } from '../operations/ConfirmPublisherUserByInvitationTokenMutation'
import { useIsPublisherUserInvitationValidByInvitationTokenQuery } from '../operations/IsPublisherUserInvitationValidByInvitationTokenQuery'
import { invitationFailure, joinedAs } from './invitationTexts'
import { isInvitationSpent } from './isInvitationSpent'
import type { Invitation } from './readInvitation'

interface Props {
  invitation: Invitation
  onClose: () => void
  /** The server has answered the reader's yes, whichever way. */
  onAnswered: () => void
}

/** Asks the invited reader, once the server has said that the invitation still counts. */
export function InvitationConfirmation({ invitation, onClose, onAnswered }: Props) {
  const tell = useTell()
  const variables = { invitationToken: invitation.token }
  const [accept, { client }] = useConfirmPublisherUserByInvitationTokenMutation({ variables })
  const { sendOnce, isSending } = useLostAnswer()

  const refuse = () => {
    tell.failure(invitationFailure)
    onClose()
  }
  const { data } = useIsPublisherUserInvitationValidByInvitationTokenQuery({
    variables,
    fetchPolicy: 'no-cache',
    onCompleted: answer => answer.IsPublisherUserInvitationValidByInvitationToken || refuse(),
    onError: refuse,
  })

  const confirm = async () => {
    if (isSending) return
    const send = async () => {
      const { data: answer } = await accept()
      if (!answer?.ConfirmPublisherUserByInvitationToken) throw new AccountRefusal(200)
    }
    await sendOnce(send, () => isInvitationSpent(client, invitation.token)).then(
      () => tell.success(joinedAs(invitation.level)),
      failure =>
        tell.failure(
          getErrorMessage(failure).includes('not allowed')
            ? t('common:not-authorized', 'Anda tidak memiliki akses')
            : invitationFailure,
        ),
    )
    onClose()
    onAnswered()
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
