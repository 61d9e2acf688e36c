import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { useHeaderHeight } from '@react-navigation/elements'
import { use } from 'react'
import { device } from '@/platform/device'

/** The space that the bars over a screen take from its list, given the way each system wants it. */
export function useFeedInsets() {
  const top = useHeaderHeight()
  const bottom = use(BottomTabBarHeightContext) ?? 0
  if (device.systemName === 'ios') {
    return {
      top,
      listProps: {
        contentInset: { top, bottom },
        contentOffset: { x: 0, y: -top },
        progressViewOffset: 0,
      },
    }
  }
  return {
    top,
    listProps: {
      contentContainerStyle: { paddingTop: top, paddingBottom: bottom },
      progressViewOffset: top,
    },
  }
}
