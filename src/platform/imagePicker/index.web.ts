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
  const width = Math.round(picture.width * scale)
  const height = Math.round(picture.height * scale)
  // Converted only if necessary, because a conversion removes animations, and changes the type and size that callers
  // check.
  const chosen =
    scale < 1 || quality < 1 ? await redraw(file, picture, width, height, quality) : file
  const uri = await toDataURL(chosen)
  return {
    uri,
    base64: options.withBase64 ? uri.slice(uri.indexOf(',') + 1) : undefined,
    width,
    height,
    fileSize: chosen.size,
    mimeType: chosen.type,
    fileName: file.name,
  }
}

function redraw(file: File, picture: ImageBitmap, width: number, height: number, quality: number) {
  const canvas = new OffscreenCanvas(width, height)
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height)
  return canvas.convertToBlob({
    type: file.type === 'image/png' ? file.type : 'image/jpeg',
    quality,
  })
}

const toDataURL = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })
