import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { useHeaderHeight } from '@react-navigation/elements'
import { use } from 'react'
import { device } from '@/platform/device'

export interface FeedInsets {
  top: number
  bottom: number
}

/** The space that the bars above and below a screen cover, as the props that each platform needs. */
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
