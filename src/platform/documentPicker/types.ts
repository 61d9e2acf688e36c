export interface PickedDocument {
  uri: string
  name: string
  /** In bytes, or 0 if unknown. */
  size: number
  mimeType: string
}

export interface DocumentPicker {
  /** Resolves to null if the reader cancels. */
  pick(mimeTypes?: string[]): Promise<PickedDocument | null>
}
