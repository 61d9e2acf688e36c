import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { opensDuringOnboarding } from '@/features/account/onboarding/onboardingRoutes'
import { afterServerDownPage } from '@/navigation/afterServerDownPage'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { navigatePushToPath } from '@/navigation/navigatePushToPath'

/**
 * Opens the paths of tapped notifications, links and invitations. They wait until the home screen has appeared. Only
 * those that create a password or belong to the onboarding open at once. Returns a function that the home screen must
 * call when it appears.
 */
export function usePendingPath() {
  const { path, route, clearPath } = use(DeepLinkingPathContext)
  const [isReady, setIsReady] = useState(false)
  const openingPath = useRef<string | null>(null)

  const openPending = async (force: boolean) => {
    if (!path || path === openingPath.current) {
      // The same path was set again before it was opened. It is opened only once.
      if (path) clearPath(path)
      openingPath.current = null
      setIsReady(true)
      return
    }
    openingPath.current = path
    clearPath(path)
    const navigation = await RouteNavigationService.getNavigationRef()
    await new Promise<void>(afterServerDownPage)
    navigatePushToPath(`/${path === '/' ? '' : path}`, navigation)
    openingPath.current = null
    if (!force) setIsReady(true)
  }

  const handleNewPath = useEffectEvent(() => {
    const force = route?.name === 'CreatePassword' || opensDuringOnboarding(route?.name)
    if (path && (isReady || force)) openPending(force)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new path is handled once
  useEffect(handleNewPath, [path])

  return () => {
    if (!isReady) openPending(false)
  }
}
