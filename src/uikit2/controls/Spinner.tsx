import Animated from 'react-native-reanimated'
import { Icon, type IconProps } from '../primitives/Icon'

/** The turning loading icon. It turns without the script thread, which is busy when things load. */
export function Spinner(props: Partial<IconProps>) {
  return (
    <Animated.View style={turningBox}>
      <Icon name="loader" {...props} />
    </Animated.View>
  )
}

const turningBox = {
  width: 24,
  height: 24,
  borderRadius: 12,
  alignItems: 'center',
  justifyContent: 'center',
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const
