import { act, renderHook } from '@testing-library/react-native'
import { useAutoHideBottomView } from './useAutoHideBottomView'

jest.mock('react-native-reanimated', () => {
  const { useState } = jest.requireActual('react')
  return {
    useSharedValue: (initial: number) =>
      useState(() => {
        let value = initial
        return { get: () => value, set: (next: number) => (value = next) }
      })[0],
    useAnimatedStyle: (style: () => object) => style,
    withTiming: (value: number) => value,
  }
})

test('the bar hides while scrolling down, and returns when scrolling up, at the top, or after scrolling', () => {
  jest.useFakeTimers()
  const { result } = renderHook(() => useAutoHideBottomView())
  const scrollTo = (y: number) => {
    act(() =>
      result.current.handleAutoHideScroll({ nativeEvent: { contentOffset: { y } } } as never),
    )
    return isShown()
  }
  const isShown = () =>
    (result.current.autoHideToBottomStyle as unknown as () => { opacity: number })().opacity === 1

  expect(scrollTo(150)).toBe(true)
  expect(scrollTo(300)).toBe(false)
  expect(scrollTo(295)).toBe(false)
  expect(scrollTo(280)).toBe(true)
  expect(scrollTo(400)).toBe(false)
  expect(scrollTo(200)).toBe(true)
  expect(scrollTo(500)).toBe(false)
  act(() => jest.advanceTimersByTime(400))
  expect(isShown()).toBe(true)
})
