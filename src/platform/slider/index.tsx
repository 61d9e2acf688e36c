import SystemSlider from '@react-native-community/slider'
import { Platform } from 'react-native'
import type { SliderProps } from './types'

export * from './types'

export function Slider(props: SliderProps) {
  return (
    <SystemSlider
      testID={props.testID}
      accessibilityLabel={props.label}
      value={props.value}
      minimumValue={0}
      maximumValue={props.maximum}
      step={1}
      tapToSeek
      disabled={props.disabled}
      minimumTrackTintColor={props.color}
      thumbTintColor={props.color}
      maximumTrackTintColor={props.restColor}
      onSlidingStart={props.onStart}
      onValueChange={props.onChange}
      onSlidingComplete={props.onEnd}
      style={{ marginHorizontal: margin(props.hasSideSpace) }}
    />
  )
}

/**
 * Makes the margins nearly equal on both systems. The native slider has a margin of half its thumb at both ends on
 * Android, and none on iOS.
 */
function margin(hasSideSpace = false) {
  if (Platform.OS === 'ios') return hasSideSpace ? 12 : 0
  return hasSideSpace ? 0 : -15
}
