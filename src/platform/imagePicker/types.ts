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
  /** A photo from the camera also goes into the phone's album. */
  savesToPhotos?: boolean
  maxWidth?: number
  maxHeight?: number
  /** From 0 to 1. */
  quality?: number
}

/** Both answer null when the reader turned back and fail when the phone can't. */
export interface ImagePicker {
  fromLibrary(options?: ImagePickerOptions): Promise<PickedImage | null>
  fromCamera(options?: ImagePickerOptions): Promise<PickedImage | null>
}

export class ImagePickerError extends Error {
  /** Such as "camera_unavailable" or "permission". */
  readonly code?: string

  constructor(code?: string, message?: string) {
    super(message)
    this.code = code
  }
}
