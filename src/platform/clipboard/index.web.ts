import { recordCall } from '../browserTest'
import type { Clipboard } from './types'

export * from './types'

export const clipboard: Clipboard = {
  async setText(text) {
    recordCall('clipboard', 'setText', text)
    // Throws on pages without https, where `navigator.clipboard` is undefined, and if the page doesn't have the
    // focus.
    await navigator.clipboard.writeText(text)
  },
}
