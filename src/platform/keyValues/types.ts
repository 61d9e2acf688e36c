/** Stores short strings on the phone. All calls are synchronous. */
export interface KeyValues {
  get(key: string): string | undefined
  set(key: string, value: string): void
  remove(key: string): void
  keys(): string[]
}
