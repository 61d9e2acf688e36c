import { useEffect, useState } from 'react'
import { OnboardingStatusService } from './OnboardingStatusService'

export function useIsOnboardingRequired() {
  const [isRequired, setIsRequired] = useState(OnboardingStatusService.getIsRequiredOnboarding)
  useEffect(() => {
    const listener = (isFinished: boolean) => setIsRequired(!isFinished)
    OnboardingStatusService.setIsFinishedStatusOnboardingListener(listener)
    return () => OnboardingStatusService.removeIsFinishedStatusOnboardingListener(listener)
  }, [])
  return isRequired
}
