import type { ReactNode } from 'react'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'

const titleSizes = {
  small: 'extra-large',
  regular: 'extra-large',
  large: 'display-small',
} as const

export interface UnderlinedHeadingProps {
  children?: ReactNode
  size?: keyof typeof titleSizes
  underlineColor?: PaletteName
}

export function UnderlinedHeading({ children, size, underlineColor }: UnderlinedHeadingProps) {
  return (
    <View flexAlignItems="center" flexJustifyContent="center">
      <Text accessibilityRole="header" size={titleSizes[size ?? 'regular']} fontWeight="bold">
        {children}
      </Text>
      <View marginTop={10} width={100} height={4} backgroundColor={underlineColor ?? 'red'} />
    </View>
  )
}
