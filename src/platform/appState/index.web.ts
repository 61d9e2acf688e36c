import { addTestTriggers } from '../browserTest'
import { createEmitter } from '../emitter'
import type { AppState, AppStateName } from './types'

export * from './types'

const changes = createEmitter<AppStateName>()
const blurs = createEmitter<void>()
const focuses = createEmitter<void>()
let state = fromPage()

document.addEventListener('visibilitychange', () => set(fromPage()))
// The window also loses the focus to an iframe inside the page, although the reader is still in the app.
window.addEventListener('blur', () => !document.hasFocus() && blurs.emit())
window.addEventListener('focus', () => focuses.emit())
addTestTriggers('appState', { set, blur: blurs.emit, focus: focuses.emit })

export const appState: AppState = {
  current: () => state,
  onChange: changes.on,
  onBlur: blurs.on,
  onFocus: focuses.on,
}

function set(next: AppStateName) {
  if (next === state) return
  state = next
  changes.emit(next)
}

function fromPage(): AppStateName {
  return document.visibilityState === 'hidden' ? 'background' : 'active'
}
