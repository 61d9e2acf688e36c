import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { ModalAcceptInvitationPublisher } from '@/features/notifications/ModalAcceptInvitationPublisher'
import { t } from '@/shell/texts'
import { useTell } from '../login/useTell'
import { useConfirmPublisherUserByInvitationTokenMutation } from '../operations/ConfirmPublisherUserByInvitationTokenMutation'
import { useIsPublisherUserInvitationValidByInvitationTokenQuery } from '../operations/IsPublisherUserInvitationValidByInvitationTokenQuery'
import { invitationFailure, joinedAs } from './invitationTexts'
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
  const [accept, { loading }] = useConfirmPublisherUserByInvitationTokenMutation({ variables })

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
    if (loading) return
    await accept().then(
      answer =>
        answer.data?.ConfirmPublisherUserByInvitationToken
          ? tell.success(joinedAs(invitation.level))
          : tell.failure(invitationFailure),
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
      loading={loading}
      onConfirm={confirm}
      onClose={onClose}
    />
  )
}
