import { openSheets } from '../bottomSheet/openSheets'
import { offerTriggers } from '../browserTest'
import type { BackButton } from './types'

export * from './types'

const listeners: { call: () => boolean }[] = []

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented) press()
})
offerTriggers('backButton', { press })

let isReturning = false

// The browser says that it goes back when it has left the page already. An open sheet takes the
// step for itself, so the page comes back, before the navigator hears of it.
window.addEventListener('popstate', event => {
  if (!isReturning && !openSheets.closeTopmost()) return
  event.stopImmediatePropagation()
  isReturning = !isReturning
  if (isReturning) window.history.forward()
})

/** The browser's own back button moves through the navigator's pages; Escape is the phone's button. */
export const backButton: BackButton = {
  onPress(call) {
    const entry = { call }
    listeners.push(entry)
    return () => {
      const index = listeners.indexOf(entry)
      if (index >= 0) listeners.splice(index, 1)
    }
  },
  keepsEveryStep: true,
  openClosing(close, open) {
    close()
    // The navigator tells the browser of each change at the end of the turn.
    setTimeout(open)
  },
}

function press() {
  return [...listeners].reverse().some(({ call }) => call())
}
