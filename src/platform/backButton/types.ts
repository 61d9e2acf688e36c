import type { Unsubscribe } from '../emitter'

export interface BackButton {
  /** Android: the listener that was added last is asked first; true says that it dealt with the press. */
  onPress(listener: () => boolean): Unsubscribe
  /** A browser's own back button calls the listener that was added last, and leaves the page alone. */
  onBrowserBack(listener: () => void): Unsubscribe
  /** The way back leads through every screen, also through one that the app has dropped since. */
  keepsEveryStep: boolean
  /**
   * For an opening that also closes screens. A phone does both with `open` alone. A browser's way back
   * counts the changes and would be one short, so there the screens close first.
   */
  openClosing(close: () => void, open: () => void): void
}
