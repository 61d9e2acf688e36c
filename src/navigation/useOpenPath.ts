import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { links } from '@/platform/links'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { navigatePushToPath } from './navigatePushToPath'

/** Opens a path of the web site in the app, in either interface. */
export function useOpenPath() {
  const isReimagined = useFeature().isActive(FeatureFlagConstant.REIMAGINE)
  return (path: string) => {
    if (isReimagined) links.openURL(`lorvanta:/${path}`)
    else navigatePushToPath(path, RouteNavigationService.navigationRef)
  }
}
