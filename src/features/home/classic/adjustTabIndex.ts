/**
 * The tab to show after the reader has removed channels. If it was one far to the right, the new last one. Otherwise
 * the first.
 */
export function adjustTabIndex(tabIndex: number, channelCount: number) {
  if (tabIndex <= channelCount) return tabIndex
  return tabIndex > 3 ? channelCount : 0
}
