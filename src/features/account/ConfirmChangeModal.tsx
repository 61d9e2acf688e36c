import type { ReactNode } from 'react'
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
  banner?: ReactNode
  onConfirm: () => void
  onClose: () => void
}

/** Asks before a number or an address of the account is changed. */
export function ConfirmChangeModal({ isBusy, onConfirm, onClose, ...props }: Props) {
  const close = () => {
    if (!isBusy) onClose()
  }
  return (
    <ModalCard
      title={props.title}
      width="90%"
      height="auto"
      onClose={close}
      actions={{
        cancel: { text: props.cancelText, onClick: close, disabled: isBusy },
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
        {props.banner}
      </View>
    </ModalCard>
  )
}
