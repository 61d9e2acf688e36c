import type { Ref } from 'react'
import { type StyleProp, TouchableOpacity, type View, type ViewStyle } from 'react-native'
import { qaProps } from '../primitives/qaProps'
import { Text } from '../primitives/Text'
import { LabelLink, type LabelLinkProps } from './LabelLink'

export interface BaseButtonProps extends LabelLinkProps {
  style?: StyleProp<ViewStyle>
  ref?: Ref<View>
}

/** A touchable area without a style of its own. With `to` it is a link. */
export function BaseButton({ to, onClick, qaTag, children, ...others }: BaseButtonProps) {
  if (to !== undefined) {
    return (
      <LabelLink {...others} to={to} onClick={onClick} qaTag={qaTag}>
        {children}
      </LabelLink>
    )
  }
  return (
    <TouchableOpacity accessibilityRole="button" {...qaProps(qaTag)} {...others} onPress={onClick}>
      {typeof children === 'string' ? <Text>{children}</Text> : children}
    </TouchableOpacity>
  )
}
