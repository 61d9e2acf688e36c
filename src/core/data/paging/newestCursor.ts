const DAY = 24 * 60 * 60 * 1000

/**
 * Where a list begins that counts back in time. It lies ahead, since a phone's slow clock would hide the
 * newest entries and a list may stay open for days. It is the same all day, so the cache knows the list again.
 */
export const newestCursor = () => new Date((Math.floor(Date.now() / DAY) + 8) * DAY).toISOString()

/**
 * Where such a list begins after a refresh through the caching endpoint: a new time for each refresh, since the endpoint
 * has the old list stored for the same variables.
 */
export const refreshedCursor = () => new Date(Date.now() + 8 * DAY).toISOString()
