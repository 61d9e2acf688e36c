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
  accessibilityLabel?: string
  testID?: string
  children?: ReactNode
}

/** The element to draw, and the props that it gets as they are. */
export function drawnLink({
  component = TouchableOpacity,
  style,
  activeOpacity,
  accessibilityLabel,
  testID,
  children,
}: LinkProps) {
  const props = { style, activeOpacity, accessibilityLabel, testID, children }
  return { Element: component, props: { accessibilityRole: 'link', ...props } as const }
}
