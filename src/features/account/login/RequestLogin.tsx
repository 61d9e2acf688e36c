import { type ReactNode, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { StoredRoute } from '@/core/data/loginRef'
import { AppleSignInButton, appleSignIn } from '@/platform/appleSignIn'
import { AccountServiceRejection } from './accountService'
import { runLogin, startLogin } from './loginInProgress'
import {
  INACTIVE_ACCOUNT,
  type LoginSession,
  type Provider,
  requestSessionByEmail,
  requestSessionByProvider,
} from './requestSession'
import { signInWith, signOutOfGoogle } from './signInWith'
import {
  type LoginMedium,
  type LoginOptions,
  type LoginPageOptions,
  useFinishLogin,
} from './useFinishLogin'

export interface LoginRequests {
  requestEmailLogin: (login: { email: string; password: string; options?: LoginOptions }) => void
  requestFacebookLogin: () => void
  requestGoogleLogin: () => void
  requestAppleLogin: () => void
  /** Finishes the login with the session that `CreateSessionByPhone` has created. */
  requestPhoneNumberLogin: (session: LoginSession, options?: LoginOptions) => void
  /** A login is in progress, and the page must disable its inputs. */
  loggingIn: boolean
}

interface Props extends LoginPageOptions {
  children: (requests: LoginRequests) => ReactNode
  /** Called after a successful login. `redirect` is the route to open for callers that passed `skipRedirect`. */
  onSuccess?: (session: LoginSession, medium: LoginMedium, redirect: StoredRoute) => void
  onError?: (message: string, isRejected: boolean) => void
}

export const isCanLoadSignInWithApple = appleSignIn.isSupported

export const AppleSignInButtonNativeComponent = (props: {
  onClick: () => void
  style?: StyleProp<ViewStyle>
}) => <AppleSignInButton onPress={props.onClick} style={props.style} />

/** Renders only its children, and passes them the functions that log in. */
export function RequestLogin({ children, onSuccess, onError, ...pageOptions }: Props) {
  const [loggingIn, setLoggingIn] = useState(false)
  const finishLogin = useFinishLogin(pageOptions)

  const tryLogin = async (
    isNewest: () => boolean,
    medium: LoginMedium,
    requestSession: () => Promise<LoginSession>,
    options?: LoginOptions,
  ) => {
    try {
      const session = await requestSession()
      const redirect = isNewest() && (await finishLogin(medium, session, options))
      return () => redirect && onSuccess?.(session, medium, redirect)
    } catch (error) {
      const { message } = error as Error
      if (medium === 'google' && message === INACTIVE_ACCOUNT) signOutOfGoogle()
      return () => isNewest() && onError?.(message, error instanceof AccountServiceRejection)
    }
  }

  const logIn = (
    medium: LoginMedium,
    requestSession: () => Promise<LoginSession>,
    options?: LoginOptions,
  ) =>
    runLogin(async isNewest => {
      setLoggingIn(true)
      const notifyPage = await tryLogin(isNewest, medium, requestSession, options)
      setLoggingIn(false)
      // Called inside `runLogin`, because `onSuccess` may open the next screen. When `runLogin` has ended, the gates in
      // `app/gates` close the login page if it is still on top.
      notifyPage()
    })

  /**
   * A provider's page opens slowly, so readers tap again. That would open it twice, and Google's library would report
   * the first one as failed.
   */
  const isProviderOpen = useRef(false)
  const logInWith = async (provider: Provider) => {
    if (isProviderOpen.current) return
    isProviderOpen.current = true
    const isNewest = startLogin()
    setLoggingIn(true)
    const proof = await signInWith[provider]().catch((error: Error) => {
      onError?.(error.message, false)
      return null
    })
    isProviderOpen.current = false
    if (proof && isNewest()) await logIn(provider, () => requestSessionByProvider(provider, proof))
    else setLoggingIn(false)
  }

  return children({
    requestEmailLogin: ({ email, password, options }) =>
      void logIn('email', () => requestSessionByEmail(email, password), options),
    requestFacebookLogin: () => void logInWith('facebook'),
    requestGoogleLogin: () => void logInWith('google'),
    requestAppleLogin: () => void logInWith('apple'),
    requestPhoneNumberLogin: (session, options) =>
      void logIn('phone', async () => session, options),
    loggingIn,
  })
}
