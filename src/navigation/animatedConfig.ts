import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'

/** How a header follows its page: as a rule `value` is the page's vertical scroll offset. */
export interface AnimatedConfig {
  value: SharedValue<number>
  /** The offsets at which the look changes. */
  input: readonly number[]
  /** For each offset whether the header lies over the page's cover. Only its background asks. */
  output?: readonly (boolean | 0 | 1)[]
}

/** An opacity that goes through `output` as the page passes the offsets. */
export function useFade({ value, input }: AnimatedConfig, output: readonly number[]) {
  return useAnimatedStyle(() => ({
    opacity: interpolate(value.value, input, output, Extrapolation.CLAMP),
  }))
}
