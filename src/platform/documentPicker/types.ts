export interface PickedDocument {
  uri: string
  name: string
  /** In bytes; 0 when the phone doesn't tell. */
  size: number
  mimeType: string
}

export interface DocumentPicker {
  /** Answers null when the reader turned back. */
  pick(mimeTypes?: string[]): Promise<PickedDocument | null>
}
