import type { Unsubscribe } from '../emitter'

export type Scheme = 'light' | 'dark'

export interface ColorScheme {
  /** The scheme in force: the override, else the system's. */
  current(): Scheme | null
  /** Null gives the choice back to the system. */
  override(scheme: Scheme | null): void
  onChange(listener: (scheme: Scheme | null) => void): Unsubscribe
}
