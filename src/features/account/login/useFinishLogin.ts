import { useApolloClient } from '@apollo/client/react'
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native'
import { removeSession } from '@/core/data/AuthHelper'
import type { LoginRef, StoredRoute } from '@/core/data/loginRef'
import { unauthenticatedOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { getString, removeItem, setString } from '@/core/data/store'
import type { CurrentUser, FindCurrentUser } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { useLeadOn } from '@/navigation/useLeadOn'
import { crashReporter } from '@/platform/crashReporter'
import { device } from '@/platform/device'
import { useAlert } from '@/shell/alerts/first'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { isSameAddress } from '../email/ownAddresses'
import { OnboardingStatusService } from '../onboarding/OnboardingStatusService'
import { executeRetryAction } from './executeRetryAction'
import type { LoginSession, Provider } from './requestSession'

export type LoginMedium = Provider | 'email' | 'phone'

export interface LoginOptions {
  /** The account was opened just before. */
  isAfterRegister?: boolean
  /** The caller opens the next screen itself, from what it is told. */
  skipRedirect?: boolean
}

export interface LoginPlace {
  /** Leads home after a login that nothing else led to. */
  shouldGoBack?: boolean
  /** The login stands in place of a screen, which comes back by itself. */
  isInPlace?: boolean
}

interface Referral extends Partial<Omit<LoginRef, 'route'>> {
  route: StoredRoute | string
}

const LOGIN_REF = 'LOGIN_REF'
const home: StoredRoute = { routeName: 'Tab', params: { screen: 'Home' } }

/**
 * Does what every login ends with: keeps the session, reads who the reader is, does what the reader
 * was refused before, and leads back there. Answers the route that is left for the caller to open.
 */
export function useFinishLogin({ shouldGoBack = false, isInPlace = false }: LoginPlace) {
  const client = useApolloClient()
  const alert = useAlert()
  const tracker = useTrackerConsumer()
  const { trackEvent } = useTracking()
  const goTo = useWayOn(shouldGoBack)

  const readUser = async () => {
    const { data } = await client.query<FindCurrentUser>({
      query: FindCurrentUserQuery.query,
      fetchPolicy: 'network-only',
    })
    return data?.FindCurrentUser
  }

  const report = async ({ id, email }: CurrentUser, medium: LoginMedium, isNew?: boolean) => {
    try {
      await tracker.init(id, null, device.uniqueId())
      trackEvent({
        name: isNew ? EventTypes.REGISTER : EventTypes.LOGIN,
        user_id: id,
        context: { medium, email },
      })
    } catch (error) {
      const response = JSON.stringify({ response: error })
      crashReporter.exception(error, { extra: { response } })
    }
  }

  /** Does again what led to the login, and returns to where that was. */
  const resume = async (referral: Referral, options: LoginOptions, isNew?: boolean) => {
    const { route, action, expiresAt } = referral
    if (typeof expiresAt !== 'number' || expiresAt <= Date.now()) {
      throw new Error('Login referral expired')
    }
    if (action) {
      await executeRetryAction(action, client, alert, RouteNavigationService.navigationRef)
    }
    removeItem(LOGIN_REF)

    const target = typeof route === 'string' ? { routeName: route } : route
    const isStart = target.routeName === 'WelcomeScreen'
    // A new account's page has yet to ask for its name.
    if (options.skipRedirect && (isNew || !isStart)) {
      return options.isAfterRegister || isStart ? home : target
    }
    if (isStart) goTo.start()
    else goTo.screen(options.isAfterRegister ? home : target)
    return home
  }

  return async (medium: LoginMedium, session: LoginSession, options: LoginOptions = {}) => {
    // A stored LOGIN_REF belongs to a login page below this screen, and ends with this login.
    if (isInPlace) removeItem(LOGIN_REF)
    keepSession(session)
    const user = await readUser().catch(error => {
      // Half a login would look like none, and yet send its token with every request.
      removeSession()
      throw error
    })
    if (user) await report(user, medium, session.is_new_user)

    // Also after a login in the place of a page, which comes back as it was, still waiting.
    for (const [send] of unauthenticatedOperations.splice(0)) send(session.access_token)
    const stored = getString(LOGIN_REF)
    try {
      const referral: Referral | null = stored && JSON.parse(stored)
      if (referral?.isClosed && !isSameAddress(referral.registering, user?.email)) {
        throw new Error('Login referral of another login')
      }
      if (referral) return await resume(referral, options, session.is_new_user)
    } catch {
      removeItem(LOGIN_REF)
    }
    const isDue = Boolean(stored) || options.isAfterRegister || shouldGoBack
    if (isDue && !options.skipRedirect) goTo.screen(home)
    return home
  }
}

/** Leads away from the login. A page in whose place it stands comes back by itself. */
function useWayOn(isOwnScreen: boolean) {
  const navigation = useNavigation()
  const leadOn = useLeadOn()
  return {
    screen({ routeName, params }: StoredRoute) {
      if (isOwnScreen || navigation.isFocused()) leadOn(StackActions.popTo(routeName, params))
    },
    /** Where the reader was going when the channel choice came in between. */
    start() {
      const linked = OnboardingStatusService.getActionStateFromDeeplink()
      if (linked) navigation.dispatch(CommonActions.reset(linked))
      else navigation.reset({ index: 0, routes: [{ name: 'Tab', params: home.params }] })
    },
  }
}

function keepSession({ access_token, refresh_token, expires_at = '' }: LoginSession) {
  setString('access_token', access_token)
  setString('refresh_token', refresh_token)
  setString('expires_at', expires_at)
}
