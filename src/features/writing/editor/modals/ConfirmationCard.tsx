import { ModalCard, type ModalCardProps, Text, View } from '@/uikit'
import { useIsSlow } from './useIsSlow'

interface Props extends Pick<ModalCardProps, 'title' | 'width'> {
  text: string
  cancel: { text: string; onClick: () => void }
  proceed: { text: string; onClick: () => void }
  /** The request of the pressed button is in progress. */
  isBusy: boolean
  /** Called when the dialog is closed without pressing a button. By default `cancel.onClick`. */
  onClose?: () => void
}

export function ConfirmationCard({ text, cancel, proceed, isBusy, onClose, ...card }: Props) {
  const isSlow = useIsSlow(isBusy)
  const close = () => {
    if (!isBusy || isSlow) (onClose ?? cancel.onClick)()
  }
  return (
    <ModalCard
      {...card}
      height="auto"
      onClose={close}
      actions={{
        cancel: { ...cancel, disabled: isBusy },
        proceed: { ...proceed, disabled: isBusy },
      }}
    >
      <View width="100%" paddingBottom={8}>
        <Text>{text}</Text>
      </View>
    </ModalCard>
  )
}
