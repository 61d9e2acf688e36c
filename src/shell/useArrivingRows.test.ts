import { act, renderHook } from '@testing-library/react-native'
import { useArrivingRows } from './useArrivingRows'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

it.each([
  ['a next page row by row', 'ab', 'abcde', 1, ['ab', 'abc', 'abcd', 'abcde']],
  ['two rows at a time', 'a', 'abcd', 2, ['a', 'abc', 'abcd']],
  ['a first page in the same way', '', 'ab', 1, ['', 'a', 'ab']],
  ['other rows at once', 'ab', 'cde', 1, ['cde']],
  ['fewer rows at once', 'abc', 'ab', 1, ['ab']],
])('shows %s', (_name, before, after, step, steps) => {
  const { result, rerender } = renderHook((rows: string[]) => useArrivingRows(rows, step), {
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
