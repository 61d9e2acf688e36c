import type { PickedImage } from '@/platform/imagePicker'

export const IMAGE_FILE_SIZE_TOO_LARGE_ERROR = 'Ukuran file terlalu besar, maksimal 2MB.'
export const IMAGE_RESOLUTION_TOO_HIGH_ERROR =
  'Resolusi gambar terlalu tinggi, silakan unggah gambar lain dengan resolusi maksimum 5184 x 3456.'
export const IMAGE_WRONG_FORMAT_ERROR = 'Format gambar harus JPG, JPEG, GIF, PNG'

export interface ChosenImage {
  /** Base64, only with `includeBase64`. */
  data?: string
  fileName: string
  /** The MIME type. */
  type: string
  /** In bytes, or 0 if unknown. */
  fileSize: number
  uri: string
  width: number
  height: number
}

export const toChosenImage = ({ mimeType, ...image }: PickedImage): ChosenImage => ({
  data: image.base64,
  fileName: image.fileName || 'Untitled Image',
  type: !mimeType || mimeType === 'image/jpg' ? 'image/jpeg' : mimeType,
  fileSize: image.fileSize ?? 0,
  uri: image.uri,
  width: image.width,
  height: image.height,
})

export const getFileSize = ({ fileSize }: Pick<ChosenImage, 'fileSize'>, unit: 'kB' | 'MB') =>
  fileSize / (unit === 'kB' ? 1024 : 1024 * 1024)

const allowedTypes = ['image/png', 'image/jpeg', 'image/jpg', 'image/gif']

export const isContentTypeAllowed = (type: string) => allowedTypes.includes(type)
