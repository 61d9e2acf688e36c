import { act, renderHook } from '@testing-library/react-native'
import { network } from '../network'
import { useReload } from './useReload'

jest.mock('../network', () => ({
  network: { isConnected: jest.fn(), onChange: jest.fn(() => () => {}) },
}))

test('a failed picture is tried again after a loss of the connection, and not without one', async () => {
  const { result } = renderHook(() => useReload('https://a.test/a.jpg'))
  const say = (isConnected: boolean) =>
    act(async () => jest.mocked(network.onChange).mock.lastCall?.[0](isConnected))

  jest.mocked(network.isConnected).mockResolvedValue(true)
  await act(async () => result.current.fail())
  // A phone repeats what it knows to every new listener.
  await say(true)
  expect(result.current.attempt).toBe(0)
  await say(false)
  await say(true)
  expect(result.current.attempt).toBe(1)

  jest.mocked(network.isConnected).mockResolvedValue(false)
  await act(async () => result.current.fail())
  await say(true)
  expect(result.current.attempt).toBe(2)
})
