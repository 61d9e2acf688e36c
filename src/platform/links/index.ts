import { Linking } from 'react-native'
import { backButton } from '../backButton'
import { createLinks } from './createLinks'
import { openIntent } from './openIntent'

export * from './types'

const open = async (url: string) => {
  await Linking.openURL(url)
}

/**
 * The link that the app has already opened, which `links.getInitialURL` ignores. Android recreates the activity when
 * the font size or the language changes. The app then starts again in the same process, and `Linking.getInitialURL`
 * still returns this link.
 */
let openedURL: string | null = null

// This listener was added first, so it is called last, when nothing else has handled the back button and the app
// closes. If the reader then opens the same link again, it must not be ignored.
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
      // From now on `Linking.getInitialURL` returns this link.
      openedURL = url
      listener(url)
    })
    return () => subscription.remove()
  },
})
