export interface AppleSignInResult {
  authorizationCode: string
  email?: string
  fullName?: string
}

export interface AppleSignIn {
  isAvailable(): Promise<boolean>
  /** Answers null when the reader turned back. */
  signIn(): Promise<AppleSignInResult | null>
}
