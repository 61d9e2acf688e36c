import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { KeyboardAvoidingPageProps } from './types'

export const KeyboardArea = ({ children }: { children?: ReactNode }) => children

/** A browser resizes the page itself. */
export const KeyboardAvoidingPage = ({
  style,
  pointerEvents,
  children,
}: KeyboardAvoidingPageProps) => (
  <View style={[fill, style]} pointerEvents={pointerEvents}>
    {children}
  </View>
)

/** A browser opens the keyboard with the focus. */
export const openKeyboard = () => {}

/** A browser doesn't report it. */
export const onKeyboardClose = (_listener: () => void) => () => {}

const fill = { flex: 1 }
