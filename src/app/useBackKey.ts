import { useEffect } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { backButton } from '@/platform/backButton'

/** The navigator itself hears only a phone's back button, not the key that stands for it elsewhere. */
export function useBackKey() {
  useEffect(
    () =>
      backButton.onPress(() => {
        const { navigationRef } = RouteNavigationService
        if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false
        navigationRef.goBack()
        return true
      }),
    [],
  )
}
