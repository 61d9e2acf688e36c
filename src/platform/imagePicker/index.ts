import BlobUtil from 'react-native-blob-util'
import {
  type ImagePickerResponse,
  launchCamera,
  launchImageLibrary,
  type PhotoQuality,
} from 'react-native-image-picker'
import { openStore } from '../keyValues/openStore'
import {
  type ImagePicker,
  ImagePickerError,
  type ImagePickerOptions,
  type PickedImage,
} from './types'

export * from './types'

export const imagePicker: ImagePicker = {
  fromLibrary: async options => read(await launchImageLibrary(systemOptions(options))),
  async fromCamera(options) {
    const saveToPhotos = options?.savesToPhotos ?? false
    isCameraOpen = true
    if (saveToPhotos) store.set(OPENED_AT, String(Date.now()))
    try {
      return read(await launchCamera({ ...systemOptions(options), saveToPhotos }))
    } finally {
      isCameraOpen = false
      store.remove(OPENED_AT)
    }
  },
  async saveLostPhoto() {
    const openedAt = Number(store.getString(OPENED_AT))
    if (!openedAt || isCameraOpen) return false
    store.remove(OPENED_AT)
    const { fs, MediaCollection } = BlobUtil
    const cachedFiles = await fs.lstat(fs.dirs.CacheDir)
    // The library creates an empty file before it opens the camera.
    const photo = cachedFiles.find(
      ({ filename, size, lastModified }) =>
        filename.startsWith('rn_image_picker') &&
        Number(size) > 0 &&
        Number(lastModified) >= openedAt,
    )
    if (!photo) return false
    const entry = { name: `IMG_${openedAt}`, parentFolder: '', mimeType: 'image/jpeg' }
    const saved = await MediaCollection.copyToMediaStore(entry, 'Image', photo.path)
    // Before Android 10 the gallery has to be told about a new file.
    if (saved.startsWith('file:')) {
      await fs.scanFile([{ path: saved.replace(/^file:\/\//, ''), mime: entry.mimeType }])
    }
    return true
  },
}

const store = openStore('camera')
const OPENED_AT = 'openedAt'
let isCameraOpen = false

/** No option may be `undefined`. That would replace the library's default value, and crash the app on Android. */
const systemOptions = (options: ImagePickerOptions = {}) => ({
  mediaType: 'photo' as const,
  selectionLimit: 1,
  maxWidth: options.maxWidth ?? 0,
  maxHeight: options.maxHeight ?? 0,
  includeBase64: options.withBase64 ?? false,
  quality: (options.quality ?? 1) as PhotoQuality,
})

function read({ assets, errorCode, errorMessage }: ImagePickerResponse): PickedImage | null {
  if (errorCode || errorMessage) throw new ImagePickerError(errorCode, errorMessage)
  const picture = assets?.[0]
  if (!picture?.uri) return null
  const { uri, base64, width = 0, height = 0, fileSize, type, fileName } = picture
  const image = { uri, base64, width, height, fileSize, mimeType: type, fileName }
  // Many phones save photos as HEIC. The library converts them to JPEG, but keeps the old name, and after scaling a
  // photo down also the old type. Only Android 8 and older can't read HEIC, and then `width` is -1.
  return (heic.test(type ?? '') || heic.test(fileName ?? '')) && width > 0
    ? { ...image, mimeType: 'image/jpeg', fileName: fileName?.replace(heic, 'jpg') }
    : image
}

const heic = /hei[cf]$/i
