import type { ReactNode } from 'react'
import { Text } from '../primitives/Text'
import type { TextSize } from '../primitives/textTables'
import { View } from '../primitives/View'

const HeadingSizeMap = {
  small: 'extra-large',
  medium: 'display-small',
  large: 'display-medium',
} satisfies Record<string, TextSize>

export interface HeadingProps {
  size: keyof typeof HeadingSizeMap
  showAccent?: boolean
  children?: ReactNode
}

export function Heading({ size, showAccent = true, children }: HeadingProps) {
  return (
    <View maxWidth="100%" flexDirection="column" flexGap={8} flexAlignItems="flex-start">
      <Text size={HeadingSizeMap[size]} fontWeight="bold" family="serif">
        {children}
      </Text>
      {showAccent && <View width={36} height={4} backgroundColor="cyan50" />}
    </View>
  )
}
