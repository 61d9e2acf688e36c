import { act, renderHook } from '@testing-library/react-native'
import { network } from '../network'
import { useReloadOnReconnect } from './useReloadOnReconnect'

jest.mock('../network', () => ({
  network: { isConnected: jest.fn(), onChange: jest.fn(() => () => {}) },
}))

test('a failed picture is loaded again only after the connection was lost', async () => {
  const { result } = renderHook(() => useReloadOnReconnect('https://a.test/a.jpg'))
  const setConnected = (isConnected: boolean) =>
    act(async () => jest.mocked(network.onChange).mock.lastCall?.[0](isConnected))

  jest.mocked(network.isConnected).mockResolvedValue(true)
  await act(async () => result.current.fail())
  // On a phone each new listener is called with the current state first.
  await setConnected(true)
  expect(result.current.attempt).toBe(0)
  await setConnected(false)
  await setConnected(true)
  expect(result.current.attempt).toBe(1)

  jest.mocked(network.isConnected).mockResolvedValue(false)
  await act(async () => result.current.fail())
  await setConnected(true)
  expect(result.current.attempt).toBe(2)
})
