import { act, renderHook } from '@testing-library/react-native'
import { useHighlight } from './useHighlight'

test('new stories are highlighted from the refresh until one of them is opened', () => {
  const { result, rerender } = renderHook(useHighlight, { initialProps: 'old' })
  act(() => result.current.setExpectedCount(5))
  expect(result.current.count).toBe(0)
  rerender('new')
  expect(result.current.count).toBe(5)

  act(() => result.current.clear())
  rerender('newer')
  expect(result.current.count).toBe(0)
})
