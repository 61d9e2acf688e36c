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

/**
 * The reader can log in from the welcome pages, which follow the choice of channels. So from then on the login pages
 * must open during the onboarding.
 */
export const opensDuringOnboarding = (routeName?: string) =>
  OnboardingStatusService.getIsRequiredOnboarding() &&
  OnboardingStatusService.hasChosenChannels() &&
  accountRoutes.has(routeName)

/**
 * Opening the tabs in any way ends the onboarding, and removes its pages from the stack. If a link was stored during
 * the onboarding, its page is then opened above the tabs.
 */
export function endOnboardingAtTabs({ routes }: NavigationState) {
  const tabsIndex = routes.findIndex(({ name }) => name === 'Tab')
  if (tabsIndex === -1 || !OnboardingStatusService.getIsRequiredOnboarding()) return
  const linked = OnboardingStatusService.getActionStateFromDeeplink()
  if (tabsIndex > 0) {
    RouteNavigationService.navigationRef.dispatch(state =>
      CommonActions.reset(
        linked ?? {
          ...state,
          routes: state.routes.slice(tabsIndex),
          index: state.index - tabsIndex,
        },
      ),
    )
  }
  OnboardingStatusService.removeActionStateFromDeeplink()
}
