/**
 * The index of the tab to show after the reader has removed channels. If the current tab no longer exists, the last tab
 * is shown, or the first one if the current tab was among the first four.
 */
export function adjustTabIndex(tabIndex: number, channelCount: number) {
  if (tabIndex <= channelCount) return tabIndex
  return tabIndex > 3 ? channelCount : 0
}
