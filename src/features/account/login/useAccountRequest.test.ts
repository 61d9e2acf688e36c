import { act, renderHook } from '@testing-library/react-native'
import { useAccountRequest } from './useAccountRequest'

test('two quick taps send a form once, and a later tap sends it again', async () => {
  const { result } = renderHook(() => useAccountRequest())
  const request = jest.fn(async () => {})
  await act(async () => {
    const { send } = result.current
    await Promise.all([send(request), send(request)])
  })
  expect(request).toHaveBeenCalledTimes(1)
  await act(() => result.current.send(request))
  expect(request).toHaveBeenCalledTimes(2)
})
