export interface Fonts {
  /** Settles when texts can be drawn as they should, or after two seconds without a font. */
  load(): Promise<void>
}
