import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen'
import type { Splash } from './types'

export * from './types'

export const splash: Splash = {
  keep: () => void preventAutoHideAsync(),
  async hide({ fade = true } = {}) {
    setOptions({ fade, duration: fade ? 300 : 0 })
    await hideAsync()
  },
}
