import type { GestureResponderEvent } from 'react-native'

type Press = (event: GestureResponderEvent) => void

export interface SpaceKey {
  /**
   * Props for a check box or radio button that can be pressed with the space key, as in a browser. Phones support it
   * by themselves.
   */
  pressOnSpace(onPress?: Press | null): { onKeyDown?: (event: never) => void }
}
