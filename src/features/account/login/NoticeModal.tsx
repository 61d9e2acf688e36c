import { ModalCard, Text } from '@/uikit'

interface Props {
  text: string
  action: string
  onAction?: () => void
  /** Called by the button, a tap beside the card and the back button. */
  onClose: () => void
}

/** A message with one button, which closes it and can open the next page. */
export const NoticeModal = ({ text, action, onAction, onClose }: Props) => (
  <ModalCard
    hideCloseButton
    width="90%"
    height="auto"
    onClose={onClose}
    actions={{
      proceed: {
        text: action,
        onClick() {
          onClose()
          onAction?.()
        },
      },
    }}
  >
    <Text>{text}</Text>
  </ModalCard>
)
