import { act, renderHook } from '@testing-library/react-native'
import { useArrivingRows } from './useArrivingRows'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

it.each([
  ['a next page a task later', 'ab', 'abcde', ['ab', 'abcde']],
  ['a first page in the same way', '', 'ab', ['', 'ab']],
  ['other rows at once', 'ab', 'cde', ['cde']],
  ['fewer rows at once', 'abc', 'ab', ['ab']],
])('shows %s', (_name, before, after, steps) => {
  const { result, rerender } = renderHook((rows: string[]) => useArrivingRows(rows), {
    initialProps: [...before],
  })
  expect(result.current).toEqual({ shown: [...before], isArriving: false })

  rerender([...after])
  steps.forEach((shown, index) => {
    if (index > 0) act(() => jest.advanceTimersToNextTimer())
    expect(result.current.shown.join('')).toBe(shown)
    expect(result.current.isArriving).toBe(index < steps.length - 1)
  })
  expect(jest.getTimerCount()).toBe(0)
})
