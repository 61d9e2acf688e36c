import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { useSheetBottomSpace } from '../utils/useSheetBottomSpace'
import { Button } from './Button'

interface DialogAction {
  text: string
  onClick?: (event: GestureResponderEvent) => void
  disabled?: boolean
}

const actionButtonLayoutConfig = {
  'align-left': { align: 'flex-start', block: false },
  'align-right': { align: 'flex-end', block: false },
  'full-width': { align: 'flex-start', block: true },
} as const

export interface ConfirmationDialogProps {
  title?: string
  /** Called when the close button is pressed. Without `onClose` there is no close button. */
  onClose?: () => void
  actions?: {
    cancel?: DialogAction
    proceed?: DialogAction
    layout?: keyof typeof actionButtonLayoutConfig
  }
  qaTag?: string
  children?: ReactNode
}

/** A confirmation for the bottom sheet. Its buttons only call their handlers, which have to close the sheet. */
export function ConfirmationDialog(props: ConfirmationDialogProps) {
  const marginBottom = useSheetBottomSpace()
  return (
    <View style={{ marginBottom }}>
      <ConfirmationDialogContent {...props} />
    </View>
  )
}

function ConfirmationDialogContent({
  title,
  onClose,
  actions,
  qaTag = 'confirmation-dialog',
  children,
}: ConfirmationDialogProps) {
  const layout = actionButtonLayoutConfig[actions?.layout ?? 'align-left']
  return (
    <View flexDirection="column" flexGap={8} qaTag={qaTag}>
      <View flexDirection="row" flexAlignItems="center" flexGap={8}>
        <View flex={1}>
          {title ? (
            <Text family="serif" size="display-medium" fontWeight="bold">
              {title}
            </Text>
          ) : null}
        </View>
        {onClose && (
          <Button
            variant="transparent"
            leftIcon={{ name: 'close' }}
            qaTag="btn-close-modal"
            onClick={onClose}
          />
        )}
      </View>
      {typeof children === 'string' ? (
        <Text family="serif" size="large">
          {children}
        </Text>
      ) : (
        children
      )}
      <View
        flexDirection="row"
        width="100%"
        flexGrow={1}
        flexGap={8}
        flexJustifyContent={layout.align}
        qaTag="confirmation-footer"
      >
        {actions?.cancel && (
          <ActionButton
            action={actions.cancel}
            variant="line"
            qaTag="btn-cancel"
            block={layout.block}
          />
        )}
        {actions?.proceed && (
          <ActionButton
            action={actions.proceed}
            variant="primary"
            qaTag="btn-process"
            block={layout.block}
          />
        )}
      </View>
    </View>
  )
}

interface ActionButtonProps {
  action: DialogAction
  variant: 'line' | 'primary'
  qaTag: string
  block: boolean
}

function ActionButton({ action, variant, qaTag, block }: ActionButtonProps) {
  return (
    <View flex={block ? 1 : undefined}>
      <Button
        variant={variant}
        qaTag={qaTag}
        block={block}
        onClick={action.onClick}
        disabled={action.disabled}
      >
        {action.text}
      </Button>
    </View>
  )
}
