import Animated, { css } from 'react-native-reanimated'
import { Icon, type IconProps } from '../primitives/Icon'

/** A spinning icon. Its animation doesn't run on the JavaScript thread, which is often busy while something loads. */
export function Spinner(props: Partial<IconProps>) {
  return (
    <Animated.View style={spinnerStyle}>
      <Icon name="loader" {...props} />
    </Animated.View>
  )
}

// Created only once. Otherwise each spinner would add a rule to the browser's style sheet, and remove it again.
const spin = css.keyframes({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
})

const spinnerStyle = {
  width: 24,
  height: 24,
  borderRadius: 12,
  alignItems: 'center',
  justifyContent: 'center',
  animationName: spin,
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const
