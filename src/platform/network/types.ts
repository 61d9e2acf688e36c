import type { Unsubscribe } from '../emitter'

export interface Network {
  /** Resolves to undefined as long as the phone doesn't know whether it is connected. */
  isConnected(): Promise<boolean | undefined>
  onChange(listener: (isConnected: boolean) => void): Unsubscribe
}
