import type { Unsubscribe } from '../emitter'

export interface Network {
  /** Gives nothing while that isn't known. */
  isConnected(): Promise<boolean | undefined>
  onChange(listener: (isConnected: boolean) => void): Unsubscribe
}
