import type { ViewStyle } from 'react-native'
import type { GradientStop } from '../controls/LinearGradient'

/** Darkens the top of a cover, behind the author. */
export const topGradient: GradientStop[] = [
  { color: 'black', opacity: 80, position: 0 },
  { color: 'black', opacity: 60, position: 0.6 },
  { color: 'black', opacity: 0, position: 1 },
]

// Taps beside the texts belong to the cover below.
const overlay: ViewStyle = {
  position: 'absolute',
  left: 0,
  right: 0,
  zIndex: 3,
  pointerEvents: 'box-none',
}
export const topOverlay: ViewStyle = { ...overlay, top: 0 }
export const bottomOverlay: ViewStyle = { ...overlay, bottom: 0 }
