export interface GoogleSignIn {
  /** Whether the phone has Google Play services. */
  isAvailable(): Promise<boolean>
  /** Resolves to the ID token, or to null if the reader cancels. */
  signIn(): Promise<string | null>
  signOut(): Promise<void>
}
