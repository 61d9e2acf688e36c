export interface Sha256Module {
  /** The digest of a text as lower-case hexadecimal text. */
  sha256(text: string): Promise<string>
}
