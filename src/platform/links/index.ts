import { Linking } from 'react-native'
import { createLinks } from './createLinks'

export * from './types'
export const { links } = createLinks({
  openURL: async url => {
    await Linking.openURL(url)
  },
  canOpenURL: url => Linking.canOpenURL(url),
  openSettings: () => Linking.openSettings(),
  sendIntent: action => Linking.sendIntent(action),
  getInitialURL: () => Linking.getInitialURL(),
  onURL(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
})
