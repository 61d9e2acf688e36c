import type { Unsubscribe } from '../emitter'

export interface BackButton {
  /**
   * Android: listeners are called in reverse order, the last one first. If a listener returns true, the others aren't
   * called.
   */
  onPress(listener: () => boolean): Unsubscribe
  /** For dialogs and sheets in a browser: the back button calls only the last listener, and doesn't leave the page. */
  onBrowserBack(listener: () => void): Unsubscribe
  /** Whether the history keeps all screens, even those that the app has removed, as in a browser. */
  keepsAllScreensInHistory: boolean
  /**
   * Opens a screen and closes the screens above it. On a phone `open` does both in one step. In a browser that step
   * would leave one entry too many or too few in the history, so `close` is called first.
   */
  closeAndOpen(close: () => void, open: () => void): void
}
