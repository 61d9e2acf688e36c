import { lazyComponent } from '@/navigation/lazyComponent'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { NavigationRootProps } from './navigationRootProps'
import ReimagineRouter from './reimagined/ReimagineRouter'

const Router = lazyComponent(async () => (await import('./classic/Router')).default)

/** The app contains both interfaces. A flag selects one. */
export function NavigationRoot(props: NavigationRootProps) {
  if (useFeature().isActive(FeatureFlagConstant.REIMAGINE)) return <ReimagineRouter {...props} />
  return <Router {...props} />
}
