import type { ReactNode } from 'react'
import { Keyboard } from 'react-native'
import {
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider,
} from 'react-native-keyboard-controller'
import { appState } from '../appState'
import type { KeyboardAvoidingPageProps } from './types'

/** Wraps the whole app once. Provides the keyboard's height to every `KeyboardAvoidingPage`, also to those in modals. */
export const KeyboardArea = ({ children }: { children?: ReactNode }) => (
  <KeyboardProvider preload={false}>{children}</KeyboardProvider>
)

/** The app is edge-to-edge, so Android doesn't resize its window when the keyboard opens. */
export const KeyboardAvoidingPage = ({ style, ...props }: KeyboardAvoidingPageProps) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset style={[fill, style]} {...props} />
)

/** Opens the keyboard for the field that has the focus. If none has it, the last one gets it back. */
export const openKeyboard = () => KeyboardController.setFocusTo('current')

/**
 * Calls `listener` when the reader closes the keyboard, for example with the back button. Unlike `keyboardDidHide` it
 * isn't called when they change to another keyboard. Some phones do that to type by voice. The next keyboard only opens
 * if the field still has the focus.
 */
export function onKeyboardClose(listener: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const subscriptions = [
    // Android animates a keyboard that is closed, but not one that is replaced.
    KeyboardEvents.addListener('keyboardWillHide', () => {
      clearTimeout(timer)
      listener()
    }),
    // In a split screen or a floating window it animates neither. There the next keyboard has two seconds to open.
    Keyboard.addListener('keyboardDidHide', () => {
      timer = setTimeout(listener, 2000)
    }),
    Keyboard.addListener('keyboardDidShow', () => clearTimeout(timer)),
  ]
  // It isn't animated either when the reader leaves the app, and Android opens the keyboard again when they return. The
  // timer pauses in the background. Without this it would run out at their return, and a search would lose its text.
  const stopFollowing = appState.onChange(() => clearTimeout(timer))
  return () => {
    stopFollowing()
    clearTimeout(timer)
    for (const subscription of subscriptions) subscription.remove()
  }
}

const fill = { flex: 1 }
