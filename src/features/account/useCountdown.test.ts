import { act, renderHook } from '@testing-library/react-native'
import { formatCountdown, useCountdown } from './useCountdown'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the countdown includes the time in the background, ends at 0 and can be started again', () => {
  const { result } = renderHook(() => useCountdown(60))
  jest.setSystemTime(Date.now() + 54_000)
  act(() => jest.advanceTimersByTime(1000))
  expect(formatCountdown(result.current.seconds)).toBe('0:05')
  act(() => jest.advanceTimersByTime(9000))
  expect(result.current).toMatchObject({ seconds: 0, started: false })
  act(() => result.current.startCountdown())
  expect(result.current).toMatchObject({ seconds: 60, started: true })
})
