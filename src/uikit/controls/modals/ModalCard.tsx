import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Text } from '../../core/primitives/Text'
import { type Length, View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { Button } from '../buttons/Button'
import { ModalPresenter } from './ModalPresenter'

interface Action {
  text: ReactNode
  onClick?: () => void
  disabled?: boolean
}

export interface ModalCardProps {
  /** A text is shown as the title, an element is rendered as it is. */
  title?: ReactNode
  onClose?: () => void
  hideCloseButton?: boolean
  actions?: { cancel?: Action; proceed?: Action }
  children?: ReactNode
  position?: 'center' | 'top' | 'bottom'
  /** A height in pixels is a minimum: longer content makes the card higher, up to the height of the screen. */
  height?: Length
  width?: Length
  qaTag?: string
}

/** A dialog that is visible while it is mounted. When `onClose` is called, the caller has to unmount it. */
export function ModalCard(props: ModalCardProps) {
  const { title, onClose, hideCloseButton, children, position = 'center' } = props
  const { cancel, proceed } = props.actions ?? {}
  const { common } = useTheme()
  const height = parseLength(props.height) ?? '150px'
  const isPercentage = String(height).endsWith('%')
  return (
    <ModalPresenter
      isVisible
      animationType="fade"
      position={position}
      padding={10}
      onBackdropPress={onClose}
      onBack={onClose}
    >
      <View
        width={parseLength(props.width) ?? '80%'}
        {...(isPercentage ? { height } : { minHeight: height })}
        flexShrink={1}
        borderRadius={12}
        padding={24}
        backgroundColor={common.background.primary}
        qaTag={props.qaTag ?? 'modal-container'}
      >
        <View flexDirection="row" flexJustifyContent="space-between" flexAlignItems="center">
          <View flexShrink={1}>
            {typeof title === 'string' ? (
              <Text
                accessibilityRole="header"
                size="display-small"
                fontWeight="bold"
                qaTag="modal-title"
              >
                {title}
              </Text>
            ) : (
              title
            )}
          </View>
          {!hideCloseButton && (
            <Button
              variant="text"
              icon="close"
              noPadding
              qaTag="btn-close-modal"
              onClick={() => onClose?.()}
            />
          )}
        </View>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{ marginVertical: children ? 10 : 0 }}
        >
          <View flexAlignItems="center" qaTag="modal-content">
            {children}
          </View>
        </ScrollView>
        <View
          flexDirection="row"
          flexJustifyContent="flex-end"
          style={{ flexWrap: 'wrap', rowGap: 8, columnGap: 10 }}
        >
          {cancel && <ActionButton action={cancel} variant="line" qaTag="btn-cancel" />}
          {proceed && <ActionButton action={proceed} variant="primary" qaTag="btn-ok" />}
        </View>
      </View>
    </ModalPresenter>
  )
}

function ActionButton(props: { action: Action; variant: 'line' | 'primary'; qaTag: string }) {
  const { text, onClick, disabled } = props.action
  return (
    <Button
      variant={props.variant}
      qaTag={props.qaTag}
      disabled={disabled}
      onClick={() => onClick?.()}
    >
      {text}
    </Button>
  )
}

/** Some callers pass pixels as a text without a unit, such as "300". */
function parseLength(length?: Length): Length | undefined {
  return typeof length === 'string' && /^\d+$/.test(length) ? Number(length) : length
}
