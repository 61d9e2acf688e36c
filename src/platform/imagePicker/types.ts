export interface PickedImage {
  uri: string
  base64?: string
  width: number
  height: number
  fileSize?: number
  mimeType?: string
  fileName?: string
}

export interface ImagePickerOptions {
  withBase64?: boolean
  /** Also saves a photo from the camera in the phone's gallery. */
  savesToPhotos?: boolean
  maxWidth?: number
  maxHeight?: number
  /** From 0 to 1. */
  quality?: number
}

/** Both resolve to null if the reader cancels, and reject with an `ImagePickerError` if the system fails. */
export interface ImagePicker {
  fromLibrary(options?: ImagePickerOptions): Promise<PickedImage | null>
  fromCamera(options?: ImagePickerOptions): Promise<PickedImage | null>
}

export class ImagePickerError extends Error {
  /** For example "camera_unavailable" or "permission". */
  readonly code?: string

  constructor(code?: string, message?: string) {
    super(message)
    this.code = code
  }
}
