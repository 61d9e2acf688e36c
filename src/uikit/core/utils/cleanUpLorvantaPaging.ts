/** Removes the page number, or "/full", from a story's path. */
export function cleanUpLorvantaPaging(path: string): string {
  return path.replace(/\/(?:[1-4]|full)$/, '')
}
