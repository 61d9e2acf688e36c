import { type ReactNode, type Ref, useEffect, useState } from 'react'
import { Animated, type StyleProp, type View, type ViewStyle } from 'react-native'
import { colors, type PaletteName } from '../../core/theme/colors'
import { withAlpha } from '../../core/utils/withAlpha'

export interface HighlightedViewProps {
  ref?: Ref<View>
  color?: PaletteName
  /** How long the highlight stays, in milliseconds. */
  duration?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const fade = { duration: 500, useNativeDriver: false }

/** A box whose background is highlighted for a while after it has mounted. */
export function HighlightedView({ ref, color = 'white', duration, ...rest }: HighlightedViewProps) {
  const [alpha] = useState(() => new Animated.Value(0))
  const [visibleTime] = useState(duration || 5000)

  useEffect(() => {
    const highlight = Animated.sequence([
      Animated.timing(alpha, { toValue: 1, ...fade }),
      Animated.delay(visibleTime),
      Animated.timing(alpha, { toValue: 0, ...fade }),
    ])
    highlight.start()
    return () => highlight.stop()
  }, [alpha, visibleTime])

  const transparentColor = withAlpha(colors[color], 0) ?? 'transparent'
  const opaqueColor = withAlpha(colors[color], 1) ?? 'transparent'
  const backgroundColor = alpha.interpolate({
    inputRange: [0, 1],
    outputRange: [transparentColor, opaqueColor],
  })
  return (
    <Animated.View ref={ref} style={[rest.style, { backgroundColor }]}>
      {rest.children}
    </Animated.View>
  )
}
