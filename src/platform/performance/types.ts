export interface Performance {
  setEnabled(isEnabled: boolean): void
}
