export interface Fonts {
  /** Settles when texts can be drawn, also when a font couldn't be loaded. */
  load(): Promise<void>
}
