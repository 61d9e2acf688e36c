import type { ViewStyle } from 'react-native'
import type { GradientStop } from '../controls/LinearGradient'

/** The height of the part of a `CoverShade` above its texts. */
export const FADE_HEIGHT = 48

/** Darkens the top of a cover, behind the author. */
export const topGradient: GradientStop[] = [
  { color: 'black', opacity: 80, position: 0 },
  { color: 'black', opacity: 60, position: 0.6 },
  { color: 'black', opacity: 0, position: 1 },
]

// Lets taps beside the texts through to the cover.
const tapThrough: ViewStyle = { pointerEvents: 'box-none' }

/** Lets the author cover the top part of the media. If the media has other texts on it, use `coverTopStyle`. */
export const topOverlayStyle: ViewStyle = {
  ...tapThrough,
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  zIndex: 3,
}
/**
 * If the cover has little room, the top of its `CoverShade` overlaps the author. `zIndex` keeps the author in front.
 */
export const coverTopStyle: ViewStyle = { ...tapThrough, zIndex: 1 }
export const coverBottomStyle: ViewStyle = { ...tapThrough, marginTop: -FADE_HEIGHT }
