import {
  type ImagePickerResponse,
  launchCamera,
  launchImageLibrary,
  type PhotoQuality,
} from 'react-native-image-picker'
import {
  type ImagePicker,
  ImagePickerError,
  type ImagePickerOptions,
  type PickedImage,
} from './types'

export * from './types'

export const imagePicker: ImagePicker = {
  fromLibrary: async options => read(await launchImageLibrary(systemOptions(options))),
  fromCamera: async options =>
    read(
      await launchCamera({
        ...systemOptions(options),
        saveToPhotos: options?.savesToPhotos ?? false,
      }),
    ),
}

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
