import Animated, { css } from 'react-native-reanimated'
import { Icon, type IconProps } from '../primitives/Icon'

/** The turning loading icon. It turns without the script thread, which is busy when things load. */
export function Spinner(props: Partial<IconProps>) {
  return (
    <Animated.View style={turningBox}>
      <Icon name="loader" {...props} />
    </Animated.View>
  )
}

// Made once: each spinner would otherwise add a rule to the browser's style sheet, and take it away again.
const turn = css.keyframes({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
})

const turningBox = {
  width: 24,
  height: 24,
  borderRadius: 12,
  alignItems: 'center',
  justifyContent: 'center',
  animationName: turn,
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const
