import { Pressable, type PressableProps, View } from 'react-native'
import { pressOnSpace } from '@/platform/spaceKey'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

export interface RadioProps extends Omit<PressableProps, 'children'> {
  selected?: boolean
  disabled?: boolean
  error?: boolean
  qaTag?: string
  name?: string
}

/** One option of a group. Without `onPress`, the row around it has to handle the press. */
export function Radio(props: RadioProps) {
  const { selected = false, disabled = false, error, qaTag, name: _name, ...others } = props
  const { radio, scheme } = useTheme()
  const accessibility = {
    accessible: true,
    accessibilityLabel: qaTag,
    accessibilityRole: 'radio',
    'aria-checked': selected,
    'aria-disabled': disabled,
  } as const
  const ring = error ? 'red' : selected && !disabled ? scheme.accent : radio.outline
  const selectedDot = disabled ? scheme.input.disabledBackground : scheme.accent
  const emptyDot = disabled ? radio.disabledBackground : 'transparent'
  const circle = (
    <View
      style={{
        width: 20,
        height: 20,
        padding: 2,
        borderRadius: 10,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: selected ? 2 : 1,
        borderColor: colors[ring],
        backgroundColor: colors[disabled ? radio.disabledBackground : radio.defaultBackground],
      }}
    >
      {!error && (
        <View
          style={{
            width: 10,
            height: 10,
            borderRadius: 5,
            backgroundColor: colors[selected ? selectedDot : emptyDot],
          }}
        />
      )}
    </View>
  )
  if (!others.onPress) {
    return (
      <View {...accessibility} tabIndex={-1}>
        {circle}
      </View>
    )
  }
  return (
    <Pressable
      {...accessibility}
      hitSlop={12}
      disabled={disabled}
      {...pressOnSpace(disabled ? undefined : others.onPress)}
      {...others}
    >
      {circle}
    </Pressable>
  )
}
