import { use } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { links } from '@/platform/links'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'

/** Opens the path of a tapped notification or an attribution link, once there is a navigator. */
export function useOpenFromOutside() {
  const { setPath } = use(DeepLinkingPathContext)
  const isReimagined = useFeature().isActive(FeatureFlagConstant.REIMAGINE)
  return async (path: string) => {
    setPath(path)
    // Only the classic root opens the pending path; the other one takes the app's own addresses.
    if (!isReimagined || !path) return
    await RouteNavigationService.getNavigationRef()
    links.openURL(`lorvanta://${path}`)
  }
}
