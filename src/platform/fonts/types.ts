export interface Fonts {
  /** Resolves when the basic fonts have loaded, or after two seconds without them. */
  load(): Promise<void>
}
