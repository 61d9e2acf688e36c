import { createEmitter } from '../emitter'
import type { ColorScheme, Scheme } from './types'

export * from './types'

const prefersDark = window.matchMedia('(prefers-color-scheme: dark)')
const changes = createEmitter<Scheme | null>()
let forced: Scheme | null = null
apply()
prefersDark.addEventListener('change', () => !forced && apply())

export const colorScheme: ColorScheme = {
  current,
  override(scheme) {
    if (scheme === forced) return
    forced = scheme
    apply()
  },
  onChange: changes.on,
}

function current(): Scheme {
  return forced ?? (prefersDark.matches ? 'dark' : 'light')
}

/** Applies the scheme to the page and to the browser's own elements, such as scroll bars. */
function apply() {
  document.documentElement.dataset.scheme = current()
  document.documentElement.style.colorScheme = current()
  changes.emit(current())
}
