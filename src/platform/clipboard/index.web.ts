import { record } from '../browserTest'
import type { Clipboard } from './types'

export * from './types'

export const clipboard: Clipboard = {
  async setText(text) {
    record('clipboard', 'setText', text)
    // Missing on pages without https, refused without the focus: neither is the reader's fault.
    await navigator.clipboard?.writeText(text).catch(() => {})
  },
}
