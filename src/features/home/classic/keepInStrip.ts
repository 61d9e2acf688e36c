/**
 * The tab to show when the strip has changed under the reader. Who looked at one far to the right
 * stays at the strip's end, everybody else returns to the first.
 */
export function keepInStrip(tabIndex: number, channelCount: number) {
  if (tabIndex <= channelCount) return tabIndex
  return tabIndex > 3 ? channelCount : 0
}
