import type { ElementType, ReactNode } from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
} from 'react-native'

/** What both kits hand to the element that draws their links. */
export interface LinkProps {
  to?: string
  component?: ElementType
  style?: StyleProp<TextStyle>
  activeOpacity?: number
  disabled?: boolean
  onPress?: (event: GestureResponderEvent) => void
  /** The finger is on the link, and off it again: buttons change their look. */
  onPressIn?: (event: GestureResponderEvent) => void
  onPressOut?: (event: GestureResponderEvent) => void
  accessibilityLabel?: string
  testID?: string
  children?: ReactNode
}

/** The element to draw, and the props that it gets as they are. */
export function drawnLink({
  component = TouchableOpacity,
  style,
  activeOpacity,
  onPressIn,
  onPressOut,
  accessibilityLabel,
  testID,
  children,
}: LinkProps) {
  const look = { style, activeOpacity, onPressIn, onPressOut }
  const props = { ...look, accessibilityLabel, testID, children }
  return { Element: component, props: { accessibilityRole: 'link', ...props } as const }
}
