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

/** An update, as the update service describes it. */
export interface UpdatePackage {
  label: string
  appVersion?: string
  deploymentKey?: string
  description?: string
  failedInstall?: boolean
  isFirstRun?: boolean
  isMandatory?: boolean
  isPending?: boolean
  packageHash?: string
  /** In bytes. */
  packageSize?: number
  bundlePath?: string
  downloadUrl?: string
}

/** The settings that decide which updates this build gets. */
export interface UpdateConfiguration {
  buildVersion?: string
  deploymentKey?: string
  serverUrl?: string
  clientUniqueId?: string
  appVersion?: string
  packageHash?: string
}

export interface OverTheAir {
  /** The update that the app is running. Null if it runs the version from the store. */
  metadata(): Promise<UpdatePackage | null>
  configuration(): Promise<UpdateConfiguration>
  /** Checks for a newer update without downloading it. */
  check(): Promise<UpdatePackage | null>
  /** Checks for updates now and whenever the reader returns to the app. A new update is used from the next start. */
  start(): void
  notifyAppReady(): void
  restart(): Promise<void>
  onStatus(listener: (status: SyncStatus) => void): Unsubscribe
  onProgress(listener: (progress: DownloadProgress) => void): Unsubscribe
}
