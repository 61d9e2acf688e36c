export interface Splash {
  /** Keeps the start picture until `hide`. */
  keep(): void
  hide(options?: { fade?: boolean }): Promise<void>
}
