import { t } from '@/shell/texts'
import { ModalCard, Text, View } from '@/uikit'

interface Props {
  title: string
  /** The name of the changed field, as it is written inside a sentence. */
  subject: string
  /** The new phone number or email. Empty if the old one is to be removed. */
  value: string
  cancelText: string
  isBusy: boolean
  onConfirm: () => void
  onClose: () => void
}

/**
 * Asks for a confirmation before a phone number or an email of the account is changed. Closing the dialog doesn't
 * cancel a change that is already being saved: the page shows its loading state and its result.
 */
export function ConfirmChangeModal({ isBusy, onConfirm, onClose, ...props }: Props) {
  return (
    <ModalCard
      title={props.title}
      width="90%"
      height="auto"
      onClose={onClose}
      actions={{
        cancel: { text: props.cancelText, onClick: onClose, disabled: isBusy },
        proceed: { text: t('common:yes', 'Ya'), onClick: onConfirm, disabled: isBusy },
      }}
    >
      <View width="100%">
        <Text>
          {t('common:confirmation.change-data', {
            title: props.subject,
            value: props.value || 'kosong',
            defaultValue: 'Apakah kamu yakin akan mengubah {{title}} menjadi {{value}}?',
          })}
        </Text>
      </View>
    </ModalCard>
  )
}
