import { useEffect } from 'react'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { backButton } from '@/platform/backButton'

/** The navigator only handles a phone's back button, not the Escape key that replaces it in a browser. */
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
