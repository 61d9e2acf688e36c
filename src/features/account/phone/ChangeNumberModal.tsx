import { t } from '@/shell/texts'
import { ModalCard } from '@/uikit/controls/modals/ModalCard'
import { Text } from '@/uikit/core/primitives/Text'

interface Props {
  /** Empty for a removal. */
  number: string
  isBusy: boolean
  onConfirm: () => void
  onClose: () => void
}

export function ChangeNumberModal({ number, isBusy, onConfirm, onClose }: Props) {
  const close = () => {
    if (!isBusy) onClose()
  }
  return (
    <ModalCard
      title="Ubah Nomor"
      width="90%"
      height="250px"
      onClose={close}
      actions={{
        cancel: { text: 'Batal', onClick: close, disabled: isBusy },
        proceed: { text: 'Ya', onClick: onConfirm, disabled: isBusy },
      }}
    >
      <Text>
        {t('common:confirmation.change-data', {
          title: 'nomor handphone',
          value: number || 'kosong',
          defaultValue: 'Apakah kamu yakin akan mengubah {{title}} menjadi {{value}}?',
        })}
      </Text>
    </ModalCard>
  )
}
