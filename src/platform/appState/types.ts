import type { Unsubscribe } from '../emitter'

export type AppStateName = 'active' | 'background' | 'inactive'

export interface AppState {
  current(): AppStateName
  onChange(listener: (state: AppStateName) => void): Unsubscribe
  /** Android only: the app's window lost or gained the focus (a drawn-down shade, a dialog). */
  onBlur(listener: () => void): Unsubscribe
  onFocus(listener: () => void): Unsubscribe
}
