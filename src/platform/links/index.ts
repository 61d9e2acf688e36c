import { Linking } from 'react-native'
import { createLinks } from './createLinks'
import { openIntent } from './openIntent'

export * from './types'

const open = async (url: string) => {
  await Linking.openURL(url)
}

export const { links } = createLinks({
  openURL: url => (/^intent:/i.test(url) ? openIntent(url, open) : open(url)),
  canOpenURL: url => Linking.canOpenURL(url),
  openSettings: () => Linking.openSettings(),
  sendIntent: action => Linking.sendIntent(action),
  getInitialURL: () => Linking.getInitialURL(),
  onURL(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
})
