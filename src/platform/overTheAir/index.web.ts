import { addTestTriggers, resultOr } from '../browserTest'
import { createEmitter } from '../emitter'
import type { DownloadProgress, OverTheAir, SyncStatus, UpdatePackage } from './types'

export * from './types'

const statuses = createEmitter<SyncStatus>()
const progresses = createEmitter<DownloadProgress>()
addTestTriggers('overTheAir', { status: statuses.emit, progress: progresses.emit })

export const overTheAir: OverTheAir = {
  metadata: async () => resultOr<UpdatePackage | null>('overTheAir.metadata', null),
  configuration: async () => ({}),
  check: async () => resultOr<UpdatePackage | null>('overTheAir.check', null),
  start() {},
  notifyAppReady() {},
  restart: async () => window.location.reload(),
  onStatus: statuses.on,
  onProgress: progresses.on,
}
