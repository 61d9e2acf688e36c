import { answerOr } from '../browserTest'
import type { AppleSignIn, AppleSignInButtonProps, AppleSignInResult } from './types'

export * from './types'

/** The browser presents itself as the Android app, which Apple's service leaves out. */
export const appleSignIn: AppleSignIn = {
  isSupported: false,
  signIn: async () =>
    answerOr<AppleSignInResult | null>('appleSignIn.signIn', { authorizationCode: 'apple-code' }),
}

export const AppleSignInButton = (_props: AppleSignInButtonProps) => null
