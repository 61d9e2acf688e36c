import { use } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { links } from '@/platform/links'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { useSteadyCallback } from '@/shell/useSteadyCallback'

/** Opens the path of a tapped notification or an attribution link, once there is a navigator. */
export function useOpenFromOutside() {
  const { setPath } = use(DeepLinkingPathContext)
  const features = useFeature()
  const openAddress = useSteadyCallback((path: string) => {
    // Only the classic root opens the pending path; the other one takes the app's own addresses.
    if (features.isActive(FeatureFlagConstant.REIMAGINE)) links.openURL(`lorvanta://${path}`)
  })
  return async (path: string) => {
    setPath(path)
    if (!path) return
    // A tap that starts the app comes before the flags which say whose navigator it will be.
    await RouteNavigationService.getNavigationRef()
    openAddress(path)
  }
}
