import type { SharedValue } from 'react-native-reanimated'

/** Animates a header with its page. `value` is usually the vertical scroll offset. */
export interface AnimatedConfig {
  value: SharedValue<number>
  /** The scroll offsets between which the header changes. */
  input: readonly number[]
  /** For each offset whether the header lies on top of the cover. Only used by `HeaderBackgroundView`. */
  output?: readonly (boolean | 0 | 1)[]
}
