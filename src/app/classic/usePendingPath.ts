import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { opensDuringOnboarding } from '@/features/account/onboarding/onboardingRoutes'
import { afterServerDownPage } from '@/navigation/afterServerDownPage'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { navigatePushToPath } from '@/navigation/navigatePushToPath'

/**
 * Opens the paths of push taps, links and invitations. They wait until the home screen has appeared,
 * all but the way to a new password and those that the welcome pages lead to. Returns what is to be called then.
 */
export function usePendingPath() {
  const { path, route, clearPath } = use(DeepLinkingPathContext)
  const [isReady, setIsReady] = useState(false)
  const opening = useRef<string | null>(null)

  const openPending = async (force: boolean) => {
    if (!path || path === opening.current) {
      // The same path came again before it was opened: once is enough.
      if (path) clearPath(path)
      opening.current = null
      setIsReady(true)
      return
    }
    opening.current = path
    clearPath(path)
    const navigation = await RouteNavigationService.getNavigationRef()
    await new Promise<void>(afterServerDownPage)
    navigatePushToPath(`/${path === '/' ? '' : path}`, navigation)
    opening.current = null
    if (!force) setIsReady(true)
  }

  const handleNewPath = useEffectEvent(() => {
    const force = route?.name === 'CreatePassword' || opensDuringOnboarding(route?.name)
    if (path && (isReady || force)) openPending(force)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new path is handled once
  useEffect(handleNewPath, [path])

  return () => {
    if (!isReady) openPending(false)
  }
}
