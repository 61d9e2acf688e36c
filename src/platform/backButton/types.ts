import type { Unsubscribe } from '../emitter'

export interface BackButton {
  /** Android: the listener that was added last is asked first; true says that it dealt with the press. */
  onPress(listener: () => boolean): Unsubscribe
}
