import type { Unsubscribe } from '../emitter'

export interface Network {
  isConnected(): Promise<boolean>
  onChange(listener: (isConnected: boolean) => void): Unsubscribe
}
