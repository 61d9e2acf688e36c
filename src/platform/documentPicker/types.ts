export interface PickedDocument {
  uri: string
  name: string
  /** In bytes, or 0 if unknown. */
  size: number
  mimeType: string
}

export interface DocumentPicker {
  /** Resolves to null if the reader cancels, or if the picker is already open. */
  pick(mimeTypes?: string[]): Promise<PickedDocument | null>
}
