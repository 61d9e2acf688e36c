import { record } from '../browserTest'
import type { Clipboard } from './types'

export * from './types'

export const clipboard: Clipboard = {
  async setText(text) {
    record('clipboard', 'setText', text)
    // Fails on pages without https, where it is missing, and without the focus.
    await navigator.clipboard.writeText(text)
  },
}
