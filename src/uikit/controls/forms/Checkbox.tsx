import { type GestureResponderEvent, Pressable } from 'react-native'
import { pressOnSpace } from '@/platform/spaceKey'
import { Icon } from '../../core/primitives/Icon'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

export interface CheckboxProps {
  checked?: boolean
  disabled?: boolean
  onClick?: (event: GestureResponderEvent) => void
}

/** A controlled checkbox: the caller has to change `checked` when it is pressed. */
export function Checkbox({ checked = false, disabled = false, onClick }: CheckboxProps) {
  const { checkbox, scheme } = useTheme()
  const checkedFill = disabled ? checkbox.disabledBackground : scheme.accent
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={12}
      onPress={onClick}
      {...pressOnSpace(disabled ? undefined : onClick)}
      style={{
        width: 24,
        height: 24,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderColor: colors[checked ? checkedFill : checkbox.outline],
        backgroundColor: colors[checked ? checkedFill : checkbox.defaultBackground],
      }}
    >
      {checked && (
        <Icon
          name="check"
          size="x-small"
          tintColor={disabled ? checkbox.disabledBackground : 'white'}
        />
      )}
    </Pressable>
  )
}
