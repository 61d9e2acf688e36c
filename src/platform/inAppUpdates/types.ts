import type { Unsubscribe } from '../emitter'

export interface InAppUpdates {
  /** Whether the store has a newer version, also if it is already downloaded. */
  isAvailable(): Promise<boolean>
  /**
   * Offers the update to the reader, and downloads it while the app is running. Resolves when the reader has accepted
   * or declined it. Rejects if there is no store that supports this.
   */
  startFlexible(): Promise<'started' | 'canceled'>
  /** Installs the downloaded version and restarts the app. */
  complete(): Promise<void>
  /** From 0 to 100. */
  onDownload(listener: (percentage: number) => void): Unsubscribe
  onDownloaded(listener: () => void): Unsubscribe
}
