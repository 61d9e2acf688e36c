import type { SharedValue } from 'react-native-reanimated'

/** How a header follows its page: as a rule `value` is the page's vertical scroll offset. */
export interface AnimatedConfig {
  value: SharedValue<number>
  /** The offsets at which the look changes. */
  input: readonly number[]
  /** For each offset whether the header lies over the page's cover. Only its background asks. */
  output?: readonly (boolean | 0 | 1)[]
}
