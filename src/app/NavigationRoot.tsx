import { fetchedComponent } from '@/navigation/fetchedComponent'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { NavigationRootProps } from './navigationRootProps'
import ReimagineRouter from './reimagined/ReimagineRouter'

const Router = fetchedComponent(async () => (await import('./classic/Router')).default)

/** Both interfaces live in the app; a flag says which one the reader gets. */
export function NavigationRoot(props: NavigationRootProps) {
  if (useFeature().isActive(FeatureFlagConstant.REIMAGINE)) return <ReimagineRouter {...props} />
  return <Router {...props} />
}
