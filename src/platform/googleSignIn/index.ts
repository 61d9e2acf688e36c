import type { GoogleSignIn } from './types'

export * from './types'
export const googleSignIn = {} as GoogleSignIn
