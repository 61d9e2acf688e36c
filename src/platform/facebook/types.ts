export interface Facebook {
  /** Stays off without both. */
  start(appId: string, clientToken: string): void
  /** Answers the access token (empty when there is none), or null when the reader turned back. */
  login(permissions: string[]): Promise<string | null>
  logout(): void
}
