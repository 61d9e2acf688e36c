import { View } from 'react-native'

/**
 * Put into a small button, it takes the taps that land just beside it. Unlike `hitSlop` it works in a
 * browser too.
 */
export const TouchMargin = ({ x, y }: { x: number; y: number }) => (
  <View
    collapsable={false}
    style={{ position: 'absolute', zIndex: -1, top: -y, bottom: -y, left: -x, right: -x }}
  />
)
