export interface Analytics {
  setEnabled(isEnabled: boolean): void
  logEvent(name: string, parameters?: Record<string, unknown>): void
  setUserId(id: string | null): void
  setUserProperties(properties: Record<string, string | null>): void
}
