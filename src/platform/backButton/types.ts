import type { Unsubscribe } from '../emitter'

export interface BackButton {
  /** Android: the last listener that was added is called first. Returning true ends the event. */
  onPress(listener: () => boolean): Unsubscribe
  /** The browser's back button calls the last listener that was added, and the page stays. */
  onBrowserBack(listener: () => void): Unsubscribe
  /** Whether the history keeps all screens, even those that the app has removed, as in a browser. */
  keepsAllScreensInHistory: boolean
  /**
   * Opens a screen and closes others. On a phone `open` does both in one step. A browser's history counts the changes
   * and would be wrong by one, so there the screens are closed first.
   */
  closeAndOpen(close: () => void, open: () => void): void
}
