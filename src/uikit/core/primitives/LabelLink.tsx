import { memo, type ReactNode } from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native'
import { useUikit } from '../UikitContext'
import { Text } from './Text'

export interface LabelLinkProps {
  children?: ReactNode
  /** A path inside the app, opened before `onClick` is called. */
  to?: string | null
  onClick?: (event: GestureResponderEvent) => void
  /** The content is text. */
  text?: boolean
  disabled?: boolean
  style?: StyleProp<TextStyle>
  /** Of a touchable area while it is pressed. */
  opacity?: number
  qaTag?: string
  /** Names a link that has neither words nor a `qaTag`, such as a picture. */
  label?: string
}

/** Makes its content pressable. The host's link component opens the path; the kit never navigates. */
export const LabelLink = memo(function LabelLink(props: LabelLinkProps) {
  const { children, to, onClick, text, disabled, style, opacity, qaTag, label } = props
  const { Link } = useUikit()
  // The host's link reads its settings from here only when the key `onPress` is there.
  const common = {
    style,
    activeOpacity: text ? undefined : opacity,
    disabled,
    onPress: disabled ? undefined : onClick,
    accessibilityLabel: qaTag ?? label,
  }
  if (to) {
    return (
      <Link to={disabled ? undefined : to} component={text ? Text : TouchableOpacity} {...common}>
        {children}
      </Link>
    )
  }
  if (text) {
    const { activeOpacity: _unused, ...textProps } = common
    return (
      <Text accessibilityRole="link" {...textProps}>
        {children}
      </Text>
    )
  }
  return (
    <TouchableOpacity accessibilityRole="link" {...common} style={style as StyleProp<ViewStyle>}>
      {children}
    </TouchableOpacity>
  )
})
