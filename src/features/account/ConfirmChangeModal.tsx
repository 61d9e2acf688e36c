import { t } from '@/shell/texts'
import { ModalCard, Text, View } from '@/uikit'

interface Props {
  title: string
  /** What changes, as it is called inside a sentence. */
  subject: string
  /** Empty for a removal. */
  value: string
  cancelText: string
  isBusy: boolean
  onConfirm: () => void
  onClose: () => void
}

/**
 * Asks before a number or an address of the account is changed. A change that is under way can't be
 * called off, but the dialog closed: the page shows that it goes on, and tells how it ends.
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
