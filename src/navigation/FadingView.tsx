import type { ViewProps } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'
import type { AnimatedConfig } from './animatedConfig'

interface Props extends ViewProps {
  animatedConfig: AnimatedConfig
  /** The opacity at each offset of `animatedConfig.input`. */
  output: readonly number[]
}

/**
 * Changes its opacity with the scroll position. It is in a separate file, so that Reanimated is loaded when the first
 * `FadingView` renders, and not when the app starts.
 */
export function FadingView({ animatedConfig: { value, input }, output, style, ...props }: Props) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(value.value, input, output, Extrapolation.CLAMP),
  }))
  return <Animated.View {...props} style={[style, fade]} />
}
