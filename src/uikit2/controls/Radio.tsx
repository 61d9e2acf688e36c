import type { ReactNode } from 'react'
import { TouchableWithoutFeedback } from 'react-native'
import type { Theme } from '../primitives/buildTheme'
import type { ColorName } from '../primitives/colors'
import { qaProps } from '../primitives/qaProps'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'

const RadioBorderConfig = { checked: 2, unchecked: 1 }

interface RadioState {
  checked: boolean
  disabled: boolean
  error: boolean
}

export interface RadioProps<Value> extends Partial<RadioState> {
  value?: Value
  /** Called with the value and the new state. The caller has to unselect the other options. */
  onChange?: (value: Value | undefined, checked: boolean) => void
  qaTag?: string
  children?: ReactNode
}

export function Radio<Value>({
  checked = false,
  disabled = false,
  error = false,
  value,
  onChange,
  qaTag,
  children,
}: RadioProps<Value>) {
  const { fill, background } = radioColorConfig(useTheme(), { checked, disabled, error })
  return (
    <TouchableWithoutFeedback
      accessible
      accessibilityRole="radio"
      aria-checked={checked}
      aria-disabled={disabled}
      {...qaProps(qaTag)}
      disabled={disabled}
      onPress={() => onChange?.(value, !checked)}
    >
      <View flexDirection="row" flexAlignItems="center" flexGap={12}>
        <View
          width={20}
          height={20}
          borderRadius={20}
          borderWidth={checked ? RadioBorderConfig.checked : RadioBorderConfig.unchecked}
          borderColor={fill}
          backgroundColor={background}
          flexAlignItems="center"
          flexJustifyContent="center"
        >
          {checked && <View width={10} height={10} borderRadius={10} backgroundColor={fill} />}
        </View>
        {typeof children === 'string' ? <Text>{children}</Text> : children}
      </View>
    </TouchableWithoutFeedback>
  )
}

function radioColorConfig(
  { scheme }: Theme,
  { checked, disabled, error }: RadioState,
): { fill: ColorName; background: ColorName } {
  if (error) return { fill: 'red60', background: 'transparent' }
  if (checked && !disabled) return { fill: 'cyan60', background: 'transparent' }
  return {
    fill: scheme.border,
    background: disabled && !checked ? scheme.separator : 'transparent',
  }
}
