export interface StartupTime {
  /** Milliseconds since the epoch; 0 when nobody knows. */
  startedAt(): number
  /** The first page stands: logs how long the app took to start. */
  stop(): void
}
