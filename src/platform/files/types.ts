export interface Transfer {
  headers?: Record<string, string>
  /** From 0 to 1. Not called if the size is unknown. */
  onProgress?: (progress: number) => void
  signal?: AbortSignal
}

export interface UploadPart {
  name: string
  /** A text field, or a file by its `uri`. */
  value: string | { uri: string; fileName: string; mimeType: string }
}

export interface Files {
  /** Downloads a file into the app's own folder. Resolves for every HTTP status. */
  download(
    url: string,
    fileName: string,
    transfer?: Transfer,
  ): Promise<{ status: number; uri: string }>
  /**
   * Copies a downloaded file into the public Downloads folder. Resolves to false if that fails, and on iOS, which has
   * no such folder.
   */
  saveToDownloads(uri: string, fileName: string, mimeType: string): Promise<boolean>
  /** Sends a multipart form. Resolves for every HTTP status. */
  upload(
    url: string,
    parts: UploadPart[],
    transfer?: Transfer,
  ): Promise<{ status: number; body: string }>
  remove(uri: string): Promise<void>
}
