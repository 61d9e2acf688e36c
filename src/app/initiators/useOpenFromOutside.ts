import { use } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { links } from '@/platform/links'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { useStableCallback } from '@/shell/useStableCallback'

/** Opens the path of a tapped notification or an attribution link once the navigator is ready. */
export function useOpenFromOutside() {
  const { setPath } = use(DeepLinkingPathContext)
  const features = useFeature()
  const openAddress = useStableCallback((path: string) => {
    // The classic interface opens the pending path. The default interface opens `lorvanta:` links instead.
    if (features.isActive(FeatureFlagConstant.REIMAGINE)) links.openURL(`lorvanta://${path}`)
  })
  return async (path: string) => {
    setPath(path)
    if (!path) return
    // The tap that opens the app is handled before the flags have loaded. Once the navigator is ready, `REIMAGINE` is
    // known.
    await RouteNavigationService.getNavigationRef()
    openAddress(path)
  }
}
