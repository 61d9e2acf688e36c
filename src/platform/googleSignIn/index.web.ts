import { record, resultOr } from '../browserTest'
import type { GoogleSignIn } from './types'

export * from './types'

export const googleSignIn: GoogleSignIn = {
  isAvailable: async () => resultOr('googleSignIn.isAvailable', true),
  signIn: async () => resultOr('googleSignIn.signIn', 'google-token'),
  signOut: async () => record('googleSignIn', 'signOut'),
}
