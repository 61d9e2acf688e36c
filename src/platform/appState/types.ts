import type { Unsubscribe } from '../emitter'

export type AppStateName = 'active' | 'background' | 'inactive'

export interface AppState {
  current(): AppStateName
  onChange(listener: (state: AppStateName) => void): Unsubscribe
  /**
   * The app's window has lost the focus, for example to the notification shade or a dialog. iOS has no event for it.
   */
  onBlur(listener: () => void): Unsubscribe
  onFocus(listener: () => void): Unsubscribe
}
