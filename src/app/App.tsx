import { useEffect, useState } from 'react'
import { OnboardingStatusService } from '@/features/account/onboarding/OnboardingStatusService'
import { RouteNavigationService } from '@/navigation/RouteNavigationService'
import Route from './reimagined/Route'

export default function App() {
  const [appReady, setAppReady] = useState(false)

  useEffect(() => {
    OnboardingStatusService.setIsFinishedOnboardingStatusFromStorage().finally(() =>
      setAppReady(true),
    )
  }, [])

  return appReady && <Route ref={RouteNavigationService.navigationRef} />
}
