import { answerOr, offerTriggers } from '../browserTest'
import { createEmitter } from '../emitter'
import type { DownloadProgress, OverTheAir, SyncStatus, UpdatePackage } from './types'

export * from './types'

const statuses = createEmitter<SyncStatus>()
const progresses = createEmitter<DownloadProgress>()
offerTriggers('overTheAir', { status: statuses.emit, progress: progresses.emit })

export const overTheAir: OverTheAir = {
  metadata: async () => answerOr<UpdatePackage | null>('overTheAir.metadata', null),
  configuration: async () => ({}),
  check: async () => answerOr<UpdatePackage | null>('overTheAir.check', null),
  start() {},
  notifyAppReady() {},
  restart: async () => window.location.reload(),
  onStatus: statuses.on,
  onProgress: progresses.on,
}
