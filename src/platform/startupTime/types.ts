export interface StartupTime {
  /** In milliseconds since the epoch, or 0 if unknown. */
  startedAt(): number
  /** To be called when the first page has rendered. Logs how long the start took. */
  stop(): void
}
