import { CommonActions, type NavigationState } from '@react-navigation/native'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { OnboardingStatusService } from './OnboardingStatusService'

const accountRoutes = new Set<string | undefined>([
  'Login',
  'PhoneNumberLogin',
  'Register',
  'Verification',
  'ForgotPassword',
  'ResetPassword',
  'CreatePassword',
  'VerifyEmail',
  'TermsAndCondition',
  'ExternalBrowser',
])

/** The welcome pages lead to a login, so what belongs to one can't wait for their end. */
export const opensDuringOnboarding = (routeName?: string) =>
  OnboardingStatusService.getIsRequiredOnboarding() &&
  OnboardingStatusService.hasChosenChannels() &&
  accountRoutes.has(routeName)

/** Reaching the tabs by any road ends the first start, and closes the pages that led there. */
export function endOnboardingAtTabs({ routes }: NavigationState) {
  const place = routes.findIndex(({ name }) => name === 'Tab')
  if (place === -1 || !OnboardingStatusService.getIsRequiredOnboarding()) return
  const linked = OnboardingStatusService.getActionStateFromDeeplink()
  if (place > 0) {
    RouteNavigationService.navigationRef.dispatch(state =>
      CommonActions.reset(
        linked ?? { ...state, routes: state.routes.slice(place), index: state.index - place },
      ),
    )
  }
  OnboardingStatusService.removeActionStateFromDeeplink()
}
