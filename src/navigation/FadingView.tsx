import type { ViewProps } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'
import type { AnimatedConfig } from './animatedConfig'

interface Props extends ViewProps {
  animatedConfig: AnimatedConfig
  /** The opacity at each offset of `animatedConfig.input`. */
  output: readonly number[]
}

/**
 * Changes its opacity with the scroll position. In a file of its own, so that the app can start without loading
 * Reanimated: a cover is never shown before its page has its record.
 */
export function FadingView({ animatedConfig: { value, input }, output, style, ...props }: Props) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(value.value, input, output, Extrapolation.CLAMP),
  }))
  return <Animated.View {...props} style={[style, fade]} />
}
