import { answerOr, record } from '../browserTest'
import type { GoogleSignIn } from './types'

export * from './types'

export const googleSignIn: GoogleSignIn = {
  isAvailable: async () => answerOr('googleSignIn.isAvailable', true),
  signIn: async () => answerOr('googleSignIn.signIn', 'google-token'),
  signOut: async () => record('googleSignIn', 'signOut'),
}
