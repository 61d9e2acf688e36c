/** Small texts kept on the phone. Every call answers at once. */
export interface KeyValues {
  get(key: string): string | undefined
  set(key: string, value: string): void
  remove(key: string): void
  keys(): string[]
}
