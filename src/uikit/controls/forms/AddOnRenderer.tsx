import { isValidElement, memo, type ReactNode } from 'react'
import { Icon } from '../../core/primitives/Icon'
import { iconMap } from '../../core/primitives/iconMap'
import { Text } from '../../core/primitives/Text'
import { useTheme } from '../../core/theme/ThemeProvider'
import { Button } from '../buttons/Button'

interface AddOnRendererProps {
  /** An element, the name of an icon, or another text such as a unit. */
  addOn?: ReactNode
  /** Makes an icon pressable. */
  addOnAction?: () => void
  /** The accessibility label of the action. */
  label?: string
}

/** An icon, a text or an element before or after the text of a field. */
export const AddOnRenderer = memo(function AddOnRenderer(props: AddOnRendererProps) {
  const { addOn, addOnAction, label } = props
  const { common } = useTheme()
  if (isValidElement(addOn)) return addOn
  if (!addOn || typeof addOn !== 'string') return null
  if (!iconMap.includes(addOn)) return <Text colorScheme="secondary">{addOn}</Text>
  if (!addOnAction) return <Icon name={addOn} tintColor="primary" />
  return (
    <Button
      variant="text"
      icon={addOn}
      iconColor={common.component.text}
      noPadding
      accessibilityLabel={label}
      onClick={() => addOnAction()}
    />
  )
})
