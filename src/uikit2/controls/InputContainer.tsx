import type { ReactNode } from 'react'
import { useTheme } from '../primitives/ThemeProvider'
import { View, type ViewProps } from '../primitives/View'
import { type AddOn, InputAddOn } from './InputAddOn'
import { getInputStateColorConfig, type InputState } from './inputConfig'

export interface InputContainerProps {
  input: ReactNode
  addOnLeft?: AddOn
  addOnRight?: AddOn
  state?: InputState
  height?: number
  borderRadius?: number
  alignItems?: ViewProps['flexAlignItems']
}

/** The coloured box around a field. */
export function InputContainer({
  input,
  addOnLeft,
  addOnRight,
  state = 'default',
  height = 56,
  borderRadius,
  alignItems,
}: InputContainerProps) {
  const { backgroundColor } = getInputStateColorConfig(useTheme())[state]
  return (
    <View
      flexGrow={1}
      flexDirection="row"
      flexAlignItems={alignItems}
      flexGap={12}
      padding={8}
      minHeight={height}
      borderRadius={borderRadius}
      backgroundColor={backgroundColor}
    >
      {addOnLeft && <InputAddOn {...addOnLeft} />}
      <View flex={1}>{input}</View>
      {addOnRight && <InputAddOn {...addOnRight} />}
    </View>
  )
}
