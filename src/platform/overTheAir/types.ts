import type { Unsubscribe } from '../emitter'

export enum SyncStatus {
  UP_TO_DATE = 0,
  UPDATE_INSTALLED = 1,
  UPDATE_IGNORED = 2,
  UNKNOWN_ERROR = 3,
  SYNC_IN_PROGRESS = 4,
  CHECKING_FOR_UPDATE = 5,
  AWAITING_USER_ACTION = 6,
  DOWNLOADING_PACKAGE = 7,
  INSTALLING_UPDATE = 8,
}

export interface DownloadProgress {
  receivedBytes: number
  totalBytes: number
}

export interface OverTheAir {
  /** The update that the app runs on; null when it runs as it was installed. */
  metadata(): Promise<{ label: string } | null>
  /** Looks for an update now and on every return to the app; a new one is used from the next start. */
  start(): void
  notifyAppReady(): void
  restart(): Promise<void>
  onStatus(listener: (status: SyncStatus) => void): Unsubscribe
  onProgress(listener: (progress: DownloadProgress) => void): Unsubscribe
}
