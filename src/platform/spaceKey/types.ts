import type { GestureResponderEvent } from 'react-native'

type Press = (event: GestureResponderEvent) => void

export interface SpaceKey {
  /**
   * Props that let the space key press a check box or radio button, as browsers do for their own.
   * Phones do it by themselves.
   */
  pressOnSpace(onPress?: Press | null): { onKeyDown?: (event: never) => void }
}
