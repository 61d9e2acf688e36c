import { act, render } from '@testing-library/react-native'
import { AccessibilityInfo, Animated } from 'react-native'
import { SnapContentIndicator } from './SnapContentIndicator'

test.each([
  ['ends after its time', false, 1],
  ['stays while a screen reader is on', true, 0],
])('an item of a snap %s', async (_, isScreenReaderOn, endings) => {
  jest.useFakeTimers()
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(isScreenReaderOn)
  // React Native's own mock ends every animation at once.
  jest.spyOn(Animated, 'timing').mockImplementation((_value, { duration }) => {
    let timer: ReturnType<typeof setTimeout>
    return {
      start(onEnd) {
        timer = setTimeout(() => onEnd?.({ finished: true }), duration)
      },
      stop: () => clearTimeout(timer),
      reset() {},
    }
  })
  const onFinished = jest.fn()
  render(
    <SnapContentIndicator
      status="RUNNING"
      shouldRunIndicator
      isPauseIndicator={false}
      onFinished={onFinished}
    />,
  )
  await act(() => jest.advanceTimersByTimeAsync(14_000))
  expect(onFinished).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  expect(onFinished).toHaveBeenCalledTimes(endings)
  jest.useRealTimers()
})
