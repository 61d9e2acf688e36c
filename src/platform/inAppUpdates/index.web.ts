import { addTestTriggers, recordCall, resultOr } from '../browserTest'
import { createEmitter } from '../emitter'
import type { InAppUpdates } from './types'

export * from './types'

const downloads = createEmitter<number>()
const downloaded = createEmitter<void>()
addTestTriggers('inAppUpdates', { download: downloads.emit, downloaded: downloaded.emit })

export const inAppUpdates: InAppUpdates = {
  isAvailable: async () => resultOr('inAppUpdates.isAvailable', false),
  async startFlexible() {
    recordCall('inAppUpdates', 'startFlexible')
    return resultOr<'started' | 'canceled'>('inAppUpdates.startFlexible', 'started')
  },
  complete: async () => recordCall('inAppUpdates', 'complete'),
  onDownload: downloads.on,
  onDownloaded: downloaded.on,
}
