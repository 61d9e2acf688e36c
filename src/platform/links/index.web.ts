import { addTestTriggers, recordCall, resultOr } from '../browserTest'
import { createLinks } from './createLinks'

export * from './types'

const { links, deliver } = createLinks({
  async openURL(url) {
    recordCall('links', 'openURL', url)
    if (/^https?:/i.test(url)) {
      window.open(url, '_blank', 'noopener')
      return
    }
    // Mail addresses and phone numbers open the system's apps. Other schemes belong to apps that only a phone has, so
    // those links are only recorded.
    if (/^(mailto|tel):/i.test(url)) window.location.assign(url)
  },
  canOpenURL: async () => resultOr('links.canOpenURL', true),
  openSettings: async () => recordCall('links', 'openSettings'),
  sendIntent: async action => recordCall('links', 'sendIntent', action),
  getInitialURL: async () => launchURL,
  forgetInitialURL() {},
})

/** Read when the module loads, because the navigator soon replaces the address. */
const launchURL = readLaunchURL()

addTestTriggers('links', { open: deliver })

export { links }

function readLaunchURL() {
  const { pathname, search } = window.location
  return pathname === '/' ? null : `lorvanta://${pathname.slice(1)}${search}`
}
