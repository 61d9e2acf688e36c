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

/** Comes with `AppleSignInButton`, Apple's own, which draws nothing elsewhere. */
export interface AppleSignIn {
  isSupported: boolean
  /** Answers null when the reader turned back. */
  signIn(): Promise<AppleSignInResult | null>
}
