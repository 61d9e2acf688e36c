import { setStyle } from 'expo-navigation-bar'
import { setBackgroundColorAsync } from 'expo-system-ui'
import { Platform, StatusBar } from 'react-native'
import type { SystemBars } from './types'

export * from './types'

/** React Native merges the entries of this stack. The last one with a `barStyle` decides about the icons. */
let lowestEntry: ReturnType<typeof StatusBar.pushStackEntry> | undefined

export const systemBars: SystemBars = {
  setStatusBar({ style, backgroundColor, isHidden = false }) {
    const look = { barStyle: style, backgroundColor, hidden: isHidden, animated: true }
    lowestEntry = lowestEntry
      ? StatusBar.replaceStackEntry(lowestEntry, look)
      : StatusBar.pushStackEntry(look)
  },
  showLightIcons() {
    const entry = StatusBar.pushStackEntry({ barStyle: 'light-content', animated: true })
    return () => StatusBar.popStackEntry(entry)
  },
  setNavigationBarColor(color, buttons) {
    if (Platform.OS !== 'android') return
    setStyle(buttons)
    // The bar is transparent, so this sets the colour of the window behind the app.
    void setBackgroundColorAsync(color)
  },
}
