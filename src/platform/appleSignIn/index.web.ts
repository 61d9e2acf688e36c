import { answerOr } from '../browserTest'
import type { AppleSignIn, AppleSignInResult } from './types'

export * from './types'

export const appleSignIn: AppleSignIn = {
  isAvailable: async () => answerOr('appleSignIn.isAvailable', false),
  signIn: async () =>
    answerOr<AppleSignInResult | null>('appleSignIn.signIn', { authorizationCode: 'apple-code' }),
}
