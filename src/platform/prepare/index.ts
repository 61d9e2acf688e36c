/** The phone brings all that the app needs before its first page. */
export const isPrepared = true
