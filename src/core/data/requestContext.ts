/** The options of one operation for the links in `apolloClientLink`. */
export interface RequestContext {
  persistedQuery?: boolean
  /** For how many seconds the caching endpoint may store the response. Only with `persistedQuery`. */
  cacheTtl?: number
  deduplicate?: boolean
  singleFetch?: boolean
  persistedMutation?: boolean
  captchaToken?: string
  debounceKey?: string
  /** The id of the user who made a mutation. If the caller doesn't set it, `readerLink` uses the signed-in user's. */
  readerID?: string
  noCache?: number
  headers?: Record<string, string>
}
