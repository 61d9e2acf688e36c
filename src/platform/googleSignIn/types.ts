export interface GoogleSignIn {
  /** Whether the phone has the Google services that signing in needs. */
  isAvailable(): Promise<boolean>
  /** Answers the ID token, or null when the reader turned back. */
  signIn(): Promise<string | null>
  signOut(): Promise<void>
}
