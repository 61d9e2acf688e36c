import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import { network } from '.'

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)

test.each([
  ['the first known state is online', ['unknown', 'wifi'], [true, true]],
  ['the first known state is offline', ['unknown', 'none'], [true, false]],
  ['the phone switches to another network', ['wifi', 'cellular'], [true, false, true]],
  ['another event for the same network', ['wifi', 'wifi'], [true, true]],
  [
    'the connection is lost, and comes back by another network',
    ['wifi', 'none', 'cellular'],
    [true, false, false, true],
  ],
])('%s: %j is reported as %j', (_name, types, expected) => {
  const reported: boolean[] = []
  network.onChange(isConnected => reported.push(isConnected))
  const setState = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]
  for (const type of types) {
    setState?.({ type, isConnected: type !== 'none' && type !== 'unknown' } as NetInfoState)
  }
  expect(reported).toEqual(expected)
})
