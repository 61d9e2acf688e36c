import type { Unsubscribe } from '../emitter'

export interface Links {
  /** Opens a URL in another app. Links with the app's own scheme `lorvanta:` go to the `onURL` listeners. */
  openURL(url: string): Promise<void>
  canOpenURL(url: string): Promise<boolean>
  /** Opens the phone's settings page for this app. */
  openSettings(): Promise<void>
  /** Android: opens a system page by its action, such as "android.intent.action.VIEW_DOWNLOADS". */
  sendIntent(action: string): Promise<void>
  /** The link that opened the app. */
  getInitialURL(): Promise<string | null>
  /** To be called after the first screen has opened, so that `getInitialURL` doesn't return the same link again. */
  forgetInitialURL(): void
  onURL(listener: (url: string) => void): Unsubscribe
}
