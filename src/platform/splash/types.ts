export interface Splash {
  /** Keeps the splash screen visible until `hide`. */
  keep(): void
  hide(options?: { fade?: boolean }): Promise<void>
}
