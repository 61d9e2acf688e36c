import { act, renderHook } from '@testing-library/react-native'
import { useHighlight } from './useHighlight'

test('the counted stories are marked from their arrival until one of them is opened', () => {
  const { result, rerender } = renderHook(useHighlight, { initialProps: 'old' })
  act(() => result.current.expect(5))
  expect(result.current.count).toBe(0)
  rerender('new')
  expect(result.current.count).toBe(5)

  act(() => result.current.end())
  rerender('newer')
  expect(result.current.count).toBe(0)
})
