import { openSheets } from '../bottomSheet/openSheets'
import { offerTriggers } from '../browserTest'
import type { BackButton } from './types'

export * from './types'

const listeners: { call: () => boolean }[] = []
const dialogs: { call: () => void }[] = []

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented) press()
})
// While the reader types, a phone's button only puts the keyboard away. Fields keep their keys to
// themselves, so this has to hear them first.
window.addEventListener(
  'keydown',
  ({ key, isComposing, target }) => {
    const isField = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement
    if (key === 'Escape' && !isComposing && isField) target.blur()
  },
  true,
)
offerTriggers('backButton', { press })

let isReturning = false
let isOwnStep = false

// The navigator steps back in the same way as the reader does, also while a dialog is open.
const go = window.history.go.bind(window.history)
window.history.go = steps => {
  isOwnStep = true
  go(steps)
}

// The browser says that it goes back when it has left the page already. An open dialog or sheet takes
// the step for itself, so the page comes back, before the navigator hears of it.
window.addEventListener('popstate', event => {
  if (isOwnStep && !isReturning) {
    isOwnStep = false
    return
  }
  if (!isReturning && !closeTopmost()) return
  event.stopImmediatePropagation()
  isReturning = !isReturning
  if (isReturning) window.history.forward()
})

/** The browser's own back button moves through the navigator's pages; Escape is the phone's button. */
export const backButton: BackButton = {
  onPress: call => join(listeners, { call }),
  onBrowserBack: call => join(dialogs, { call }),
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

function closeTopmost() {
  const dialog = dialogs.at(-1)
  dialog?.call()
  return dialog !== undefined || openSheets.closeTopmost()
}

function join<Entry>(list: Entry[], entry: Entry) {
  list.push(entry)
  return () => {
    const index = list.indexOf(entry)
    if (index >= 0) list.splice(index, 1)
  }
}
