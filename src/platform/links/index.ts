import { Linking } from 'react-native'
import { backButton } from '../backButton'
import { createLinks } from './createLinks'
import { openIntent } from './openIntent'

export * from './types'

const open = async (url: string) => {
  await Linking.openURL(url)
}

/**
 * Android builds the screen anew after a change of the letters' size or the language. The app then
 * begins again in the same process, and is told the address that it was last opened by.
 */
let openedURL: string | null = null

// Asked last, when a press closes nothing else: the reader leaves, and may return by the same link.
backButton.onPress(() => {
  openedURL = null
  return false
})

export const { links } = createLinks({
  openURL: url => (/^intent:/i.test(url) ? openIntent(url, open) : open(url)),
  canOpenURL: url => Linking.canOpenURL(url),
  openSettings: () => Linking.openSettings(),
  sendIntent: action => Linking.sendIntent(action),
  async getInitialURL() {
    const url = await Linking.getInitialURL()
    return url === openedURL ? null : url
  },
  async forgetInitialURL() {
    openedURL = await Linking.getInitialURL().catch(() => null)
  },
  onURL(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // From now on it is also what the system tells as the first one.
      openedURL = url
      listener(url)
    })
    return () => subscription.remove()
  },
})
