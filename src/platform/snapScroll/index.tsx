import { useImperativeHandle, useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView as SystemScrollView,
} from 'react-native'
import { ScrollView } from 'react-native-gesture-handler'
import type { SnapScrollProps } from './types'

export * from './types'

export function SnapScroll({ ref, snapOffsets, onScrollEnd, onScroll, ...rest }: SnapScrollProps) {
  const scrollView = useRef<SystemScrollView>(null)
  useImperativeHandle(ref, () => ({
    scrollTo: (x, options) => scrollView.current?.scrollTo({ x, animated: options?.animated }),
  }))
  const reportScrollEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onScrollEnd?.((nativeEvent.targetContentOffset ?? nativeEvent.contentOffset).x)
  return (
    <ScrollView
      {...rest}
      ref={scrollView}
      horizontal
      nestedScrollEnabled
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      snapToOffsets={snapOffsets}
      scrollEventThrottle={16}
      onScroll={event => onScroll?.(event.nativeEvent.contentOffset.x)}
      // On iOS the event at the end of the drag already has the final position.
      onScrollEndDrag={Platform.OS === 'ios' ? reportScrollEnd : undefined}
      onMomentumScrollEnd={Platform.OS === 'ios' ? undefined : reportScrollEnd}
    />
  )
}
