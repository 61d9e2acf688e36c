import type { ViewStyle } from 'react-native'
import type { GradientStop } from '../controls/LinearGradient'

/** Of the part of a shade that lies above the texts. */
export const FADE_HEIGHT = 48

/** Darkens the top of a cover, behind the author. */
export const topGradient: GradientStop[] = [
  { color: 'black', opacity: 80, position: 0 },
  { color: 'black', opacity: 60, position: 0.6 },
  { color: 'black', opacity: 0, position: 1 },
]

// Taps beside the texts belong to the cover below.
const passingTaps: ViewStyle = { pointerEvents: 'box-none' }

/** For an author on media that has no other texts on it. */
export const topOverlay: ViewStyle = {
  ...passingTaps,
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  zIndex: 3,
}
/** In front of the shade, which fades out behind the author where there is little room. */
export const topOfCover: ViewStyle = { ...passingTaps, zIndex: 1 }
export const bottomOfCover: ViewStyle = { ...passingTaps, marginTop: -FADE_HEIGHT }
