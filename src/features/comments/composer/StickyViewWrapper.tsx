import { HeaderHeightContext } from '@react-navigation/elements'
import { type ReactNode, use } from 'react'
import { KeyboardAvoidingView } from 'react-native'

/** A bar over the lower end of its page, which rises with the keyboard. */
export const StickyViewWrapper = ({ children }: { children?: ReactNode }) => (
  <KeyboardAvoidingView
    // The window reaches below the keyboard on Android, too.
    behavior="padding"
    // The keyboard's place counts from the top of the window, the bar's from below the header.
    keyboardVerticalOffset={use(HeaderHeightContext) ?? 0}
    style={bar}
  >
    {children}
  </KeyboardAvoidingView>
)

const bar = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const
