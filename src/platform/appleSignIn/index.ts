import type { AppleSignIn } from './types'

export * from './types'
export const appleSignIn = {} as AppleSignIn
