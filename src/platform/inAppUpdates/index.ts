import { type NativeModule, requireOptionalNativeModule } from 'expo'
import type { InAppUpdates } from './types'

export * from './types'

declare class StoreUpdates extends NativeModule<{
  download: (bytes: { received: number; total: number }) => void
  downloaded: () => void
}> {
  isAvailable(): Promise<boolean>
  start(): Promise<boolean>
  complete(): Promise<void>
}

/** The app's own native module in modules/store-updates. Null on iOS. */
const store = requireOptionalNativeModule<StoreUpdates>('StoreUpdates')

export const inAppUpdates: InAppUpdates = {
  isAvailable: async () => (await store?.isAvailable()) ?? false,
  async startFlexible() {
    if (!store) throw new Error('This phone has no store that updates a running app')
    return (await store.start()) ? 'started' : 'canceled'
  },
  async complete() {
    await store?.complete()
  },
  onDownload(listener) {
    const subscription = store?.addListener('download', ({ received, total }) => {
      if (total > 0) listener((received / total) * 100)
    })
    return () => subscription?.remove()
  },
  onDownloaded(listener) {
    const subscription = store?.addListener('downloaded', listener)
    return () => subscription?.remove()
  },
}
