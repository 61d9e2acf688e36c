import { act, renderHook } from '@testing-library/react-native'
import { useDebouncedValue } from './useDebouncedValue'

test('returns a new value after it has stayed the same for the delay', () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook((value: string) => useDebouncedValue(value, 300), {
    initialProps: 'A',
  })
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
  wait(100)
  rerender('B')
  wait(100)
  rerender('C')
  wait(299)
  expect(result.current).toBe('A')
  wait(1)
  expect(result.current).toBe('C')
  jest.useRealTimers()
})
