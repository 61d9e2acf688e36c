import { t } from '@/shell/texts'
import { Trans } from '@/shell/texts/Trans'
import { ModalCard, Text } from '@/uikit'
import { mapPublisherMembershipStatus } from './mapPublisherMembershipStatus'

interface Props {
  /** The publisher's name, and the role that the reader is invited to. */
  invitationData: { publisher?: string | null; type?: string | null }
  onClose: () => void
  onConfirm: () => void
  loading?: boolean
}

const plain = <Text size="small" />
const parts = [plain, plain, <Text key="publisher" size="small" fontWeight="bold" />, plain]

export function ModalAcceptInvitationPublisher({
  invitationData,
  onClose,
  onConfirm,
  loading,
}: Props) {
  const values = {
    type: mapPublisherMembershipStatus(invitationData.type, t),
    publisherName: invitationData.publisher ?? '',
  }
  return (
    <ModalCard
      hideCloseButton
      width="90%"
      height="auto"
      onClose={loading ? undefined : onClose}
      actions={{
        cancel: loading ? undefined : { text: t('common:cancel', 'Batal'), onClick: onClose },
        proceed: {
          text: loading ? t('common:loading-2', 'Loading') : t('common:yes', 'Ya'),
          disabled: loading,
          onClick: onConfirm,
        },
      }}
    >
      <Text size="small">
        <Trans
          i18nKey="publisher:publisher-invitation-confirmation"
          values={values}
          components={parts}
        />
      </Text>
    </ModalCard>
  )
}
