import type { ReactNode } from 'react'
import { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller'
import type { KeyboardRoomProps } from './types'

/** Once, around the app: follows the keyboard for every `KeyboardRoom`, those in modals too. */
export const KeyboardArea = ({ children }: { children?: ReactNode }) => (
  <KeyboardProvider preload={false}>{children}</KeyboardProvider>
)

/** The app draws from edge to edge, so Android doesn't shrink its window for the keyboard. */
export const KeyboardRoom = ({ style, ...props }: KeyboardRoomProps) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset style={[fill, style]} {...props} />
)

const fill = { flex: 1 }
