import { Button, ModalCard, type ModalCardProps, Text, View } from '@/uikit'

export interface AlertModalConfig extends Pick<ModalCardProps, 'title' | 'width' | 'height'> {
  text?: string
  confirmButtonText?: string
  showCloseButton?: boolean
  /** Without it only the confirm button closes the modal. */
  allowOutsideClick?: boolean
}

export function AlertModal({ config, onClose }: { config: AlertModalConfig; onClose: () => void }) {
  return (
    <ModalCard
      title={config.title}
      width={config.width || '90%'}
      height={config.height || undefined}
      hideCloseButton={!config.showCloseButton}
      onClose={config.allowOutsideClick ? onClose : undefined}
    >
      <View width="100%">
        <Text>{config.text}</Text>
        <View marginTop={20}>
          <Button variant="primary" block onClick={onClose}>
            {config.confirmButtonText || 'Ya'}
          </Button>
        </View>
      </View>
    </ModalCard>
  )
}
