import { Platform } from 'react-native'

const mockDirs = { DocumentDir: '/app/Documents', LibraryDir: '/app/Library' }
jest.mock('react-native-blob-util', () => ({ fs: { dirs: mockDirs } }))
jest.mock('./openStore', () => jest.requireActual('./openStore.ios'))

test('on iOS no store is in the document folder, which is visible in the Files app', () => {
  Platform.OS = 'ios'
  const create = jest.spyOn(jest.requireMock('react-native-mmkv'), 'createMMKV')
  require('.')
  require('../device').device.uniqueId()
  expect(create.mock.calls).toEqual([
    [{ id: 'default', path: '/app/Library/mmkv' }],
    [{ id: 'device', path: '/app/Library/mmkv' }],
  ])
})
