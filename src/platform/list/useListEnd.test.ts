import { act, renderHook } from '@testing-library/react-native'
import { useListEnd } from './useListEnd'

test.each([
  ['isn’t called again for the same rows, because the request has failed', 'ab', 1],
  ['is called for another list with as many rows', 'cd', 2],
])('after a request `onEndReached` %s', (_name, keys, calls) => {
  const onEndReached = jest.fn()
  const first = [...'ab']
  const { result, rerender } = renderHook(
    ({ rows, isLoading }: { rows: string[]; isLoading: boolean }) =>
      useListEnd(rows, { keyExtractor: row => row, isLoading, onEndReached }),
    { initialProps: { rows: first, isLoading: false } },
  )
  const reachEnd = (rows: string[]) => act(() => result.current(rows))
  reachEnd(first)
  expect(onEndReached).toHaveBeenCalledTimes(1)

  const rows = [...keys]
  rerender({ rows, isLoading: true })
  reachEnd(rows)
  rerender({ rows, isLoading: false })
  expect(onEndReached).toHaveBeenCalledTimes(calls)
})
