import { openSheets } from '../bottomSheet/openSheets'
import { addTestTriggers } from '../browserTest'
import type { BackButton } from './types'

export * from './types'

const listeners: { call: () => boolean }[] = []
const dialogs: { call: () => void }[] = []

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented) press()
})
// Escape in a text field only removes the focus, as a phone's back button only closes the keyboard. This listens in
// the capture phase, because text fields stop the event.
window.addEventListener(
  'keydown',
  ({ key, isComposing, target }) => {
    const isField = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement
    if (key === 'Escape' && !isComposing && isField) target.blur()
  },
  true,
)
addTestTriggers('backButton', { press })

let isRestoringPage = false
let isNavigatorStep = false

// The navigator also goes back with `history.go`, even while a dialog is open. `isNavigatorStep` marks these steps, so
// that only the browser's back button closes the dialog.
const go = window.history.go.bind(window.history)
window.history.go = steps => {
  isNavigatorStep = true
  go(steps)
}

// `popstate` comes after the browser has gone back. If a dialog or sheet was open, only that is closed, and `forward`
// restores the page. `stopImmediatePropagation` hides both steps from the navigator.
window.addEventListener('popstate', event => {
  if (isNavigatorStep && !isRestoringPage) {
    isNavigatorStep = false
    return
  }
  if (!isRestoringPage && !closeTopmost()) return
  event.stopImmediatePropagation()
  isRestoringPage = !isRestoringPage
  if (isRestoringPage) window.history.forward()
})

/**
 * Escape simulates the phone's back button, and calls the `onPress` listeners. The browser's own back button closes the
 * topmost dialog or sheet, or else goes back in the navigator's history.
 */
export const backButton: BackButton = {
  onPress: call => addEntry(listeners, { call }),
  onBrowserBack: call => addEntry(dialogs, { call }),
  keepsAllScreensInHistory: true,
  closeAndOpen(close, open) {
    close()
    // The navigator updates the browser's history in a later task.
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

function addEntry<Entry>(list: Entry[], entry: Entry) {
  list.push(entry)
  return () => {
    const index = list.indexOf(entry)
    if (index >= 0) list.splice(index, 1)
  }
}
