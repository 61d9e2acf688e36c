export interface Facebook {
  /** Does nothing unless both are set. */
  start(appId: string, clientToken: string): void
  /** Resolves to the access token (empty if there is none), or to null if the reader cancels. */
  login(permissions: string[]): Promise<string | null>
  logout(): void
}
