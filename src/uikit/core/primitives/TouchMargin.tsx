import { View } from 'react-native'

/**
 * Makes the touch area larger than the small button that contains it. Unlike `hitSlop` this also works in a browser.
 */
export const TouchMargin = ({ x, y }: { x: number; y: number }) => (
  <View
    collapsable={false}
    style={{ position: 'absolute', zIndex: -1, top: -y, bottom: -y, left: -x, right: -x }}
  />
)
