export interface AppBadge {
  /** Sets the number on the app's icon. 0 removes it. Only on iOS. */
  set(count: number): void
}
