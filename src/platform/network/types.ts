import type { Unsubscribe } from '../emitter'

export interface Network {
  /** Resolves to undefined if it isn't known yet. */
  isConnected(): Promise<boolean | undefined>
  onChange(listener: (isConnected: boolean) => void): Unsubscribe
}
