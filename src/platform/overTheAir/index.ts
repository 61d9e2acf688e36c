import { reloadAppAsync } from 'expo'
import * as Application from 'expo-application'
import * as Updates from 'expo-updates'
import { AppState } from 'react-native'
import { createEmitter } from '../emitter'
import { type DownloadProgress, type OverTheAir, SyncStatus } from './types'

export * from './types'

const statuses = createEmitter<SyncStatus>()
const progresses = createEmitter<DownloadProgress>()
let isBusy = false

export const overTheAir: OverTheAir = {
  async metadata() {
    if (!Updates.isEnabled || Updates.isEmbeddedLaunch || !Updates.updateId) return null
    return describe(Updates.updateId)
  },
  configuration: async () => ({
    buildVersion: Updates.runtimeVersion ?? undefined,
    deploymentKey: Updates.channel ?? undefined,
    appVersion: Application.nativeApplicationVersion ?? undefined,
    packageHash: Updates.updateId ?? undefined,
  }),
  async check() {
    const { isAvailable, manifest } = await Updates.checkForUpdateAsync()
    return isAvailable && 'id' in manifest ? describe(manifest.id) : null
  },
  start() {
    if (!Updates.isEnabled) return
    Updates.addUpdatesStateChangeListener(({ context }) => {
      if (!context.isDownloading) return
      // The library reports the progress as a number from 0 to 1.
      progresses.emit({
        receivedBytes: Math.round(context.downloadProgress * 100),
        totalBytes: 100,
      })
    })
    AppState.addEventListener('change', state => state === 'active' && void sync())
    void sync()
  },
  // Nothing to do: the library marks an update as working once the first page has rendered.
  notifyAppReady() {},
  // In a development build `reloadAsync` throws.
  restart: () => (__DEV__ ? reloadAppAsync() : Updates.reloadAsync()),
  onStatus: statuses.on,
  onProgress: progresses.on,
}

const describe = (id: string) => ({
  label: id.slice(0, 8),
  packageHash: id,
  deploymentKey: Updates.channel ?? undefined,
})

async function sync() {
  if (isBusy) return statuses.emit(SyncStatus.SYNC_IN_PROGRESS)
  isBusy = true
  try {
    statuses.emit(SyncStatus.CHECKING_FOR_UPDATE)
    const { isAvailable } = await Updates.checkForUpdateAsync()
    if (!isAvailable) return statuses.emit(SyncStatus.UP_TO_DATE)
    statuses.emit(SyncStatus.DOWNLOADING_PACKAGE)
    await Updates.fetchUpdateAsync()
    statuses.emit(SyncStatus.UPDATE_INSTALLED)
  } catch {
    statuses.emit(SyncStatus.UNKNOWN_ERROR)
  } finally {
    isBusy = false
  }
}
