import type { ElementType, ReactNode } from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
} from 'react-native'

/** The props that `uikit` and `uikit2` pass to the component that renders their links. */
export interface LinkProps {
  to?: string
  component?: ElementType
  style?: StyleProp<TextStyle>
  activeOpacity?: number
  disabled?: boolean
  onPress?: (event: GestureResponderEvent) => void
  /** `onPressIn` and `onPressOut` are called when a touch begins and ends. Buttons change their colours in between. */
  onPressIn?: (event: GestureResponderEvent) => void
  onPressOut?: (event: GestureResponderEvent) => void
  accessibilityLabel?: string
  testID?: string
  children?: ReactNode
}

/** The component that renders the link, and the props for it. The caller adds `disabled` and `onPress`. */
export function getLinkElement({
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
