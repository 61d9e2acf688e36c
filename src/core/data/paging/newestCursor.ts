const DAY = 24 * 60 * 60 * 1000

/**
 * The first cursor of a list that is sorted by time, newest first. It is a week ahead: with "now" the newest entries
 * would be missing if the phone's clock is slow, or if the list stays open for long. It changes only once a day, so
 * that the list is found in the cache.
 */
export const newestCursor = () => new Date((Math.floor(Date.now() / DAY) + 8) * DAY).toISOString()

/**
 * The first cursor after a refresh through the caching endpoint. It differs with each refresh, because the endpoint
 * would respond to the same variables with the old list.
 */
export const refreshedCursor = () => new Date(Date.now() + 8 * DAY).toISOString()
