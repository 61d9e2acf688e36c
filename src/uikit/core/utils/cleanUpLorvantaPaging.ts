/** Removes "/full", or a page number from "/1" to "/4", from the end of a story's path. */
export function cleanUpLorvantaPaging(path: string): string {
  return path.replace(/\/(?:[1-4]|full)$/, '')
}
