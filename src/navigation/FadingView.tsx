import type { ViewProps } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'
import type { AnimatedConfig } from './animatedConfig'

interface Props extends ViewProps {
  animatedConfig: AnimatedConfig
  /** The opacity at each of the offsets. */
  output: readonly number[]
}

/**
 * Fades as the page passes the offsets. It stands alone, so that the app starts without the library
 * that moves it: no page shows a cover before it has its record.
 */
export function FadingView({ animatedConfig: { value, input }, output, style, ...props }: Props) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(value.value, input, output, Extrapolation.CLAMP),
  }))
  return <Animated.View {...props} style={[style, fade]} />
}
