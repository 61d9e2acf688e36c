/** What a caller may ask of the request chain for one operation. */
export interface RequestContext {
  persistedQuery?: boolean
  /** Seconds that the caching endpoint may keep the answer; only with `persistedQuery`. */
  cacheTtl?: number
  deduplicate?: boolean
  singleFetch?: boolean
  persistedMutation?: boolean
  captchaToken?: string
  debounceKey?: string
  /** Whose a write is, where that isn't whoever is signed in now. */
  readerID?: string
  noCache?: number
  headers?: Record<string, string>
}
