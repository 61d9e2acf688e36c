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

test.each([
  ['scaled down', 'image/heic'],
  ['only converted', 'image/jpeg'],
])('a HEIC photo that was %s is a JPEG file', async (_, type) => {
  const photo = { uri: 'file:a', width: 300, height: 225, type, fileName: 'IMG_1.HEIC' }
  launch.mockImplementationOnce((_options, callback) => callback({ assets: [photo] }))
  const { imagePicker } = require('.') as typeof import('.')
  expect(await imagePicker.fromLibrary({ maxWidth: 300 })).toMatchObject({
    mimeType: 'image/jpeg',
    fileName: 'IMG_1.jpg',
  })
})
