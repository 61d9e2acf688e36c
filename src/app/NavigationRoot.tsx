import { lazy, Suspense } from 'react'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { NavigationRootProps } from './navigationRootProps'
import ReimagineRouter from './reimagined/ReimagineRouter'

const Router = lazy(() => import('./classic/Router'))

/** Both interfaces live in the app; a flag says which one the reader gets. */
export function NavigationRoot(props: NavigationRootProps) {
  if (useFeature().isActive(FeatureFlagConstant.REIMAGINE)) return <ReimagineRouter {...props} />
  return (
    <Suspense fallback={null}>
      <Router {...props} />
    </Suspense>
  )
}
