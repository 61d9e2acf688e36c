import type { SharedValue } from 'react-native-reanimated'

/** How a header changes while its page scrolls. `value` is usually the vertical scroll offset. */
export interface AnimatedConfig {
  value: SharedValue<number>
  /** The scroll offsets between which the header changes. */
  input: readonly number[]
  /** Whether the header lies on top of the cover, for each offset in `input`. Only used by `HeaderBackgroundView`. */
  output?: readonly (boolean | 0 | 1)[]
}
