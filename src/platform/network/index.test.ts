import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import { network } from '.'

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)

test.each([
  ['the phone finds out that it has a network', ['unknown', 'wifi'], [true, true]],
  ['the phone finds out that it has none', ['unknown', 'none'], [true, false]],
  ['another network takes over', ['wifi', 'cellular'], [true, false, true]],
  ['more is known of the same network', ['wifi', 'wifi'], [true, true]],
  [
    'a network goes and another one comes',
    ['wifi', 'none', 'cellular'],
    [true, false, false, true],
  ],
])('%s: %j is told as %j', (_name, types, told) => {
  const heard: boolean[] = []
  network.onChange(isConnected => heard.push(isConnected))
  const tell = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]
  for (const type of types) {
    tell?.({ type, isConnected: type !== 'none' && type !== 'unknown' } as NetInfoState)
  }
  expect(heard).toEqual(told)
})
