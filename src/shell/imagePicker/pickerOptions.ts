import type { ImagePickerOptions } from '@/platform/imagePicker'

export interface PickerOptions {
  mediaType?: 'photo'
  /** A larger picture is scaled down. */
  maxWidth?: number
  maxHeight?: number
  /** From 0 to 1. */
  quality?: number
  includeBase64?: boolean
  /** Also saves a photo from the camera in the phone's gallery. */
  saveToPhotos?: boolean
  /** For photos from the camera these are used instead of `maxWidth`, `maxHeight` and `quality`. */
  onCameraMaxWidth?: number
  onCameraMaxHeight?: number
  onCameraQuality?: number
}

export const getImageLibraryOptions = (options: PickerOptions): ImagePickerOptions => ({
  maxWidth: options.maxWidth || undefined,
  maxHeight: options.maxHeight || undefined,
  quality: options.quality || undefined,
  withBase64: options.includeBase64,
})

export const getCameraOptions = (options: PickerOptions): ImagePickerOptions => ({
  maxWidth: options.onCameraMaxWidth ?? options.maxWidth,
  maxHeight: options.onCameraMaxHeight ?? options.maxHeight,
  quality: options.onCameraQuality ?? options.quality,
  withBase64: options.includeBase64,
  savesToPhotos: options.saveToPhotos,
})
