import { Children, cloneElement, isValidElement, memo, type ReactNode } from 'react'
import { Text, type TextProps } from './Text'
import { View } from './View'

interface TextBoxProps {
  children?: ReactNode
  /** The number of lines after which the texts end in an ellipsis. */
  clamp?: number
  textAlign?: 'left' | 'center' | 'right' | 'justify'
}

const justify = {
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
  justify: 'center',
} as const

/** Applies `clamp` and `textAlign` to each of its children. */
export const TextBox = memo(function TextBox({ children, clamp, textAlign }: TextBoxProps) {
  return Children.map(children, child => {
    if (isValidElement<TextProps>(child)) {
      const limit = clamp ? { numberOfLines: clamp } : {}
      return cloneElement(child, { ellipsizeMode: 'tail', textAlign, ...limit })
    }
    if (typeof child !== 'string' && typeof child !== 'number') return null
    return (
      <View flexDirection="row" flexJustifyContent={textAlign && justify[textAlign]}>
        <Text numberOfLines={clamp}>{child}</Text>
      </View>
    )
  })
})
