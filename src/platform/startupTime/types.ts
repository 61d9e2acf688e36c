export interface StartupTime {
  /** The first page stands: logs how long the app took to start. */
  stop(): void
}
