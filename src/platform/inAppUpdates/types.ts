import type { Unsubscribe } from '../emitter'

export interface InAppUpdates {
  /** Whether the store offers a newer version. */
  isAvailable(): Promise<boolean>
  /** Downloads beside the running app. Fails when the store can't do it. */
  startFlexible(): Promise<'started' | 'canceled'>
  /** Installs the downloaded version and starts the app anew. */
  complete(): Promise<void>
  /** From 0 to 100. */
  onDownload(listener: (percentage: number) => void): Unsubscribe
  onDownloaded(listener: () => void): Unsubscribe
}
