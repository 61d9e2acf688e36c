import { NativeModules } from 'react-native'

const mockCopy = jest.fn(async (..._parameters: unknown[]) => 'content://media/1')
const mockCachedFiles: { filename: string; size: string; lastModified: string }[] = []
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { CacheDir: '/cache' },
    lstat: async () =>
      mockCachedFiles.map(file => ({ ...file, path: `/cache/${file.filename}`, type: 'file' })),
  },
  MediaCollection: { copyToMediaStore: mockCopy },
}))
const mockStored = new Map<string, string>()
jest.mock('../keyValues/openStore', () => ({
  openStore: () => ({
    getString: (key: string) => mockStored.get(key),
    set: (key: string, value: string) => mockStored.set(key, value),
    remove: (key: string) => mockStored.delete(key),
  }),
}))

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

describe('a photo that is taken while Android has ended the app', () => {
  const load = () => require('.') as typeof import('.')

  beforeEach(() => {
    jest.resetModules()
    mockCopy.mockClear()
    launch.mockImplementationOnce(() => {})
    void load().imagePicker.fromCamera({ savesToPhotos: true })
    const file = (id: string, size: number, age = 0) => ({
      filename: `rn_image_picker_lib_temp_${id}.jpg`,
      size: String(size),
      lastModified: String(Date.now() - age),
    })
    mockCachedFiles.splice(0, Infinity, file('earlier', 9, 60_000), file('taken', 9))
  })

  test('is saved in the gallery once, at the next start', async () => {
    expect(await load().imagePicker.saveLostPhoto()).toBe(false)
    jest.resetModules()
    expect(await load().imagePicker.saveLostPhoto()).toBe(true)
    expect(mockCopy.mock.calls.map(([, , path]) => path)).toEqual([
      '/cache/rn_image_picker_lib_temp_taken.jpg',
    ])
    expect(await load().imagePicker.saveLostPhoto()).toBe(false)
  })

  test('is not saved if the reader has cancelled', async () => {
    mockCachedFiles[1].size = '0'
    jest.resetModules()
    expect(await load().imagePicker.saveLostPhoto()).toBe(false)
    expect(mockCopy).not.toHaveBeenCalled()
  })
})
