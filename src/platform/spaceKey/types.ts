import type { GestureResponderEvent } from 'react-native'

type Press = (event: GestureResponderEvent) => void

export interface SpaceKey {
  /**
   * Props that let the space key press a check box or radio button in a browser. Empty on phones, where the system does
   * this.
   */
  pressOnSpace(onPress?: Press | null): { onKeyDown?: (event: never) => void }
}
