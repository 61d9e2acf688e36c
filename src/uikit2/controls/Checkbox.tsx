import { Pressable } from 'react-native'
import { TouchMargin } from '@/uikit/core/primitives/TouchMargin'
import { colors } from '../primitives/colors'
import { Icon } from '../primitives/Icon'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'

export interface CheckboxProps {
  checked?: boolean
  disabled?: boolean
  /** Called with the new state. The caller has to pass it back as `checked`. */
  onClick?: (checked: boolean) => void
}

export function Checkbox({ checked = false, disabled = false, onClick }: CheckboxProps) {
  const { scheme, common } = useTheme()
  const checkedColor = disabled ? common.component.placeholder : 'cyan50'
  const uncheckedColor = disabled ? scheme.backgroundPrimary : undefined
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onClick?.(!checked)}
      style={({ pressed }) => pressed && pressedStyle}
    >
      <View
        width={26}
        height={26}
        flexAlignItems="center"
        flexJustifyContent="center"
        backgroundColor={checked ? checkedColor : uncheckedColor}
        style={{
          borderWidth: 1,
          borderColor: colors[checked ? checkedColor : scheme.textPlaceholder],
        }}
      >
        {checked && <Icon name="check" tintColor={disabled ? scheme.textPlaceholder : 'white'} />}
      </View>
      <TouchMargin x={11} y={11} />
    </Pressable>
  )
}

const pressedStyle = { transform: [{ scale: 0.9 }] }
