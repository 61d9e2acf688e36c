export interface Crashlytics {
  setUserId(id: string): void
  setAttributes(attributes: Record<string, string>): void
  recordError(error: Error): void
  log(message: string): void
}
