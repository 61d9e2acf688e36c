import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { LinearGradient } from '../controls/LinearGradient'
import { View } from '../primitives/View'
import type { Opacity } from '../primitives/viewTables'
import { FADE_HEIGHT } from './coverGradients'

interface CoverShadeProps {
  /** The opacity of the black behind the first line of text, and at the bottom edge. */
  opacities?: readonly [first: Opacity, last: Opacity]
  style?: ViewStyle
  children?: ReactNode
}

/** A dark gradient behind the texts on a cover. It fades out above the first line, so that all lines are readable. */
export function CoverShade({
  opacities: [first, last] = [60, 80],
  style,
  children,
}: CoverShadeProps) {
  return (
    <View style={style}>
      <LinearGradient
        gradient={[
          { color: 'black', opacity: 0, position: 0 },
          { color: 'black', opacity: first, position: 1 },
        ]}
        style={fadeStyle}
      />
      <LinearGradient
        gradient={[
          { color: 'black', opacity: first, position: 0 },
          { color: 'black', opacity: last, position: 1 },
        ]}
        style={tapThrough}
      >
        {children}
      </LinearGradient>
    </View>
  )
}

// Lets taps beside the texts through to the cover.
const tapThrough = { pointerEvents: 'box-none' } as const
const fadeStyle = { height: FADE_HEIGHT, pointerEvents: 'none' } as const
