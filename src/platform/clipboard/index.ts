import * as ExpoClipboard from 'expo-clipboard'
import type { Clipboard } from './types'

export * from './types'

export const clipboard: Clipboard = {
  async setText(text) {
    if (!(await ExpoClipboard.setStringAsync(text))) throw new Error('The clipboard refused')
  },
}
