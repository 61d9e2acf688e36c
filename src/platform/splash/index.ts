import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen'
import type { Splash } from './types'

export * from './types'

let isKept = false

export const splash: Splash = {
  keep() {
    isKept = true
    void preventAutoHideAsync()
  },
  async hide({ fade = true } = {}) {
    // Only the first call of `hide` may go on: up to Android 11 each call of `setOptions` shows the splash screen
    // again, over the page that has already rendered.
    if (!isKept) return
    isKept = false
    setOptions({ fade, duration: fade ? 300 : 0 })
    await hideAsync()
  },
}
