import { answerOr, offerTriggers, record } from '../browserTest'
import { createLinks } from './createLinks'

export * from './types'

const { links, deliver } = createLinks({
  async openURL(url) {
    record('links', 'openURL', url)
    if (/^https?:/i.test(url)) {
      window.open(url, '_blank', 'noopener')
      return
    }
    // Any other address belongs to an app beside this one, which the record stands in for.
    if (/^(mailto|tel):/i.test(url)) window.location.assign(url)
  },
  canOpenURL: async () => answerOr('links.canOpenURL', true),
  openSettings: async () => record('links', 'openSettings'),
  sendIntent: async action => record('links', 'sendIntent', action),
  getInitialURL: async () => launchURL,
  forgetInitialURL() {},
})

/** Read at once: the navigator soon writes its own addresses. */
const launchURL = readLaunchURL()

offerTriggers('links', { open: deliver })

export { links }

function readLaunchURL() {
  const { pathname, search } = window.location
  return pathname === '/' ? null : `lorvanta://${pathname.slice(1)}${search}`
}
