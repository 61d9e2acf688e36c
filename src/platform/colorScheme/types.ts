import type { Unsubscribe } from '../emitter'

export type Scheme = 'light' | 'dark'

export interface ColorScheme {
  /** The current scheme: the override, or else the system's. */
  current(): Scheme | null
  /** Null removes the override. */
  override(scheme: Scheme | null): void
  onChange(listener: (scheme: Scheme | null) => void): Unsubscribe
}
