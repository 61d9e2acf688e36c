export interface Transfer {
  headers?: Record<string, string>
  /** From 0 to 1; not called when the size is unknown. */
  onProgress?: (progress: number) => void
  signal?: AbortSignal
}

export interface UploadPart {
  name: string
  /** A text field, or a file by its address. */
  value: string | { uri: string; fileName: string; mimeType: string }
}

export interface Files {
  /** Loads a file into the app's own folder. Answers whatever the server said. */
  download(
    url: string,
    fileName: string,
    transfer?: Transfer,
  ): Promise<{ status: number; uri: string }>
  /** Copies a loaded file into the public Downloads folder. Answers false where there is none, as on iOS. */
  saveToDownloads(uri: string, fileName: string, mimeType: string): Promise<boolean>
  /** Sends a multipart form. Answers whatever the server said. */
  upload(
    url: string,
    parts: UploadPart[],
    transfer?: Transfer,
  ): Promise<{ status: number; body: string }>
  remove(uri: string): Promise<void>
}
