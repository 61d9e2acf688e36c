import { BackHandler } from 'react-native'
import type { BackButton } from './types'

export * from './types'

export const backButton: BackButton = {
  onPress(listener) {
    // A new function, because React Native adds the same one only once, and removes it with the first subscription.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener())
    return () => subscription.remove()
  },
  onBrowserBack: () => () => {},
  keepsAllScreensInHistory: false,
  closeAndOpen: (_, open) => open(),
}
