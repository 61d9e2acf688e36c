import type { Unsubscribe } from '../emitter'

export interface Links {
  /** Opens an address outside the app. The app's own `lorvanta:` addresses come back to `onURL`. */
  openURL(url: string): Promise<void>
  canOpenURL(url: string): Promise<boolean>
  /** The phone's settings page of this app. */
  openSettings(): Promise<void>
  /** Android: opens a system page by its action name, such as "android.intent.action.VIEW_DOWNLOADS". */
  sendIntent(action: string): Promise<void>
  /** The address that started the app. */
  getInitialURL(): Promise<string | null>
  /** Once the first screen is there: the address isn't to be opened again. */
  forgetInitialURL(): void
  onURL(listener: (url: string) => void): Unsubscribe
}
