import type { ImagePickerOptions } from '@/platform/imagePicker'

export interface PickerOptions {
  mediaType?: 'photo'
  /** A larger picture is scaled down to fit. */
  maxWidth?: number
  maxHeight?: number
  /** From 0 to 1. */
  quality?: number
  includeBase64?: boolean
  /** A photo from the camera also goes into the phone's album. */
  saveToPhotos?: boolean
  /** In place of `maxWidth` and `maxHeight`, for the camera only. */
  onCameraMaxWidth?: number
  onCameraMaxHeight?: number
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
  quality: options.quality,
  withBase64: options.includeBase64,
  savesToPhotos: options.saveToPhotos,
})
