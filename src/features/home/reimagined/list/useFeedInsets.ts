import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { useHeaderHeight } from '@react-navigation/elements'
import { use } from 'react'
import { device } from '@/platform/device'

export interface FeedInsets {
  top: number
  bottom: number
}

/** The props of a list that leave space for the header and the tab bar. Each platform needs different props. */
export function useFeedInsets(own?: FeedInsets) {
  const headerHeight = useHeaderHeight()
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0
  const { top, bottom } = own ?? { top: headerHeight, bottom: tabBarHeight }
  if (device.systemName === 'ios') {
    return {
      contentInset: { top, bottom },
      contentOffset: { x: 0, y: -top },
      progressViewOffset: headerHeight - top,
    }
  }
  return {
    contentContainerStyle: { paddingTop: top, paddingBottom: bottom },
    progressViewOffset: headerHeight,
  }
}
