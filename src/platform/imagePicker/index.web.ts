import { pickFile } from '../pickFile'
import type { ImagePicker, ImagePickerOptions, PickedImage } from './types'

export * from './types'

export const imagePicker: ImagePicker = {
  fromLibrary: async options => read(await pickFile('image/*'), options),
  fromCamera: async options => read(await pickFile('image/*', 'environment'), options),
}

async function read(
  file: File | null,
  options: ImagePickerOptions = {},
): Promise<PickedImage | null> {
  if (!file) return null
  const picture = await createImageBitmap(file)
  const { maxWidth = Infinity, maxHeight = Infinity, quality = 1 } = options
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height)
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(picture.width * scale)
  canvas.height = Math.round(picture.height * scale)
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height)
  const mimeType = file.type === 'image/png' ? 'image/png' : 'image/jpeg'
  const uri = canvas.toDataURL(mimeType, quality)
  const base64 = uri.slice(uri.indexOf(',') + 1)
  return {
    uri,
    base64: options.withBase64 ? base64 : undefined,
    width: canvas.width,
    height: canvas.height,
    fileSize: Math.floor((base64.length * 3) / 4),
    mimeType,
    fileName: file.name,
  }
}
