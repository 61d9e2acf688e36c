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
  /** Renders the kit's `Text` instead of a touchable area, so that the link can be part of another text. */
  text?: boolean
  disabled?: boolean
  style?: StyleProp<TextStyle>
  /** The opacity of a touchable area while it is pressed. */
  opacity?: number
  qaTag?: string
  /** The accessibility label of a link with neither text nor `qaTag`, such as a picture. */
  label?: string
  'aria-hidden'?: boolean
}

/** Makes its content pressable. The app's `Link` component opens the path: the kit itself never navigates. */
export const LabelLink = memo(function LabelLink(props: LabelLinkProps) {
  const { children, to, onClick, text, disabled, style, opacity, qaTag, label } = props
  const { Link } = useUikit()
  const common = {
    style,
    activeOpacity: text ? undefined : opacity,
    disabled,
    onPress: disabled ? undefined : onClick,
    accessibilityLabel: qaTag ?? label,
    'aria-hidden': props['aria-hidden'],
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
