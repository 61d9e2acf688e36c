import { recordCall, resultOr } from '../browserTest'
import type { GoogleSignIn } from './types'

export * from './types'

export const googleSignIn: GoogleSignIn = {
  isAvailable: async () => resultOr('googleSignIn.isAvailable', true),
  signIn: async () => resultOr('googleSignIn.signIn', 'google-token'),
  signOut: async () => recordCall('googleSignIn', 'signOut'),
}
