import { setStyle } from 'expo-navigation-bar'
import { setBackgroundColorAsync } from 'expo-system-ui'
import { Platform, StatusBar } from 'react-native'
import type { SystemBars } from './types'

export * from './types'

export const systemBars: SystemBars = {
  setStatusBar({ style, backgroundColor, isHidden = false }) {
    StatusBar.setBarStyle(style, true)
    StatusBar.setHidden(isHidden, 'fade')
    if (Platform.OS === 'android' && backgroundColor) StatusBar.setBackgroundColor(backgroundColor)
  },
  setNavigationBarColor(color, buttons) {
    if (Platform.OS !== 'android') return
    setStyle(buttons)
    // The bar is transparent, so this sets the colour of the window behind the app.
    void setBackgroundColorAsync(color)
  },
}
