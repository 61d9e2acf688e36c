export interface AppBadge {
  /** The number on the app's icon; 0 removes it. Only iOS lets an app choose it. */
  set(count: number): void
}
