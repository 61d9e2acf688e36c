import { NativeModules } from 'react-native'

const launch = jest.fn((_options: object, callback: (result: object) => void) => callback({}))
NativeModules.ImagePicker = { launchCamera: launch, launchImageLibrary: launch }

test.each(['fromLibrary', 'fromCamera'] as const)('%s gives every option a value', async source => {
  const { imagePicker } = require('.') as typeof import('.')
  await imagePicker[source]({ maxWidth: 300, quality: undefined })
  const [options] = launch.mock.lastCall ?? []
  expect(options).toMatchObject({ maxWidth: 300, mediaType: 'photo' })
  expect(Object.values(options ?? {})).not.toContain(undefined)
})
