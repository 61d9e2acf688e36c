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
  let hasLeftApp = false
  const subscriptions = [
    // Android animates a keyboard that is closed, but not one that is replaced.
    KeyboardEvents.addListener('keyboardWillHide', () => {
      clearTimeout(timer)
      listener()
    }),
    // In a split screen or a floating window it animates neither. There the next keyboard has two seconds to open.
    Keyboard.addListener('keyboardDidHide', () => {
      if (!hasLeftApp) timer = setTimeout(listener, 2000)
    }),
    Keyboard.addListener('keyboardDidShow', () => clearTimeout(timer)),
  ]
  // When the reader leaves the app, Android closes the keyboard without an animation, too, and opens it again when they
  // return. The field must keep the focus, because a search that loses it also loses its text.
  const unsubscribers = [
    appState.onBlur(() => {
      hasLeftApp = true
      clearTimeout(timer)
    }),
    appState.onFocus(() => {
      hasLeftApp = false
    }),
  ]
  return () => {
    clearTimeout(timer)
    for (const subscription of subscriptions) subscription.remove()
    for (const unsubscribe of unsubscribers) unsubscribe()
  }
}

const fill = { flex: 1 }
