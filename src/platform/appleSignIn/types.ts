import type { StyleProp, ViewStyle } from 'react-native'

export interface AppleSignInResult {
  authorizationCode: string
  email?: string
  fullName?: string
}

export interface AppleSignInButtonProps {
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** `AppleSignInButton` is Apple's own button. It renders nothing on other systems. */
export interface AppleSignIn {
  isSupported: boolean
  /** Resolves to null if the reader cancels. */
  signIn(): Promise<AppleSignInResult | null>
}
