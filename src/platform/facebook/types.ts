export interface Facebook {
  /** Does nothing unless both are set. */
  start(appId: string, clientToken: string): void
  /**
   * Resolves to the access token, or on iOS to the authentication token: an empty string if there is none, and null if
   * the reader cancels.
   */
  login(permissions: string[]): Promise<string | null>
  logout(): void
}
