import type { Unsubscribe } from '../emitter'

export interface InAppUpdates {
  /** Whether the store has a newer version. */
  isAvailable(): Promise<boolean>
  /** Downloads the update while the app is running. Rejects if the store doesn't support it. */
  startFlexible(): Promise<'started' | 'canceled'>
  /** Installs the downloaded version and restarts the app. */
  complete(): Promise<void>
  /** From 0 to 100. */
  onDownload(listener: (percentage: number) => void): Unsubscribe
  onDownloaded(listener: () => void): Unsubscribe
}
