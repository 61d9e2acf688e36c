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
  const state = { isHidden: false, hasWindowFocus: true }
  // In a split screen or a floating window, Android doesn't animate a keyboard that is closed. There the next keyboard has
  // two seconds to open. They only count while the window has the focus: when the reader looks at another app, the
  // keyboard closes, too, but opens again at their return. Without this a search would lose its text.
  const update = (change: Partial<typeof state>) => {
    Object.assign(state, change)
    clearTimeout(timer)
    if (state.isHidden && state.hasWindowFocus) timer = setTimeout(close, 2000)
  }
  const close = () => {
    update({ isHidden: false })
    listener()
  }
  const subscriptions = [
    // Android animates a keyboard that is closed, but not one that is replaced. Some versions also animate one that
    // closes because the reader looks at another app.
    KeyboardEvents.addListener('keyboardWillHide', () => state.hasWindowFocus && close()),
    // A sheet has its own window. `appState` doesn't report its focus, but no keyboard opens without it.
    KeyboardEvents.addListener('keyboardWillShow', () => update({ hasWindowFocus: true })),
    Keyboard.addListener('keyboardDidHide', () => update({ isHidden: true })),
    Keyboard.addListener('keyboardDidShow', () => update({ isHidden: false })),
  ]
  const unsubscribers = [
    appState.onBlur(() => update({ hasWindowFocus: false })),
    appState.onFocus(() => update({ hasWindowFocus: true })),
  ]
  return () => {
    clearTimeout(timer)
    for (const subscription of subscriptions) subscription.remove()
    for (const unsubscribe of unsubscribers) unsubscribe()
  }
}

const fill = { flex: 1 }
