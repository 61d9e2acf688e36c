export interface Facebook {
  /** Does nothing unless both are set. */
  start(appId: string, clientToken: string): void
  /**
   * Resolves to the access token (on iOS the authentication token), to an empty string if there is no token, or to null
   * if the reader cancels.
   */
  login(permissions: string[]): Promise<string | null>
  logout(): void
}
