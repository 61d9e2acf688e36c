import { resultOr } from '../browserTest'
import type { AppleSignIn, AppleSignInButtonProps, AppleSignInResult } from './types'

export * from './types'

/** Not supported, because the browser version behaves like the Android app. */
export const appleSignIn: AppleSignIn = {
  isSupported: false,
  signIn: async () =>
    resultOr<AppleSignInResult | null>('appleSignIn.signIn', { authorizationCode: 'apple-code' }),
}

export const AppleSignInButton = (_props: AppleSignInButtonProps) => null
