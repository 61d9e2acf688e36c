import { StackActions } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import type { StoredRoute } from '@/core/data/loginRef'
import { RouteActions } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { useAlert } from '@/shell/alerts/first'
import { useDispatcher } from '@/tracking/Dispatcher'
import { generalFailure } from '../login/failureText'
import { type LoginRequests, RequestLogin } from '../login/RequestLogin'
import { PhoneAccountListView } from './PhoneAccountListView'
import { PhoneNewAccountForm } from './PhoneNewAccountForm'
import { isNewAccount, toPhoneAccounts } from './phoneAccounts'
import { usePhoneLogin } from './usePhoneLogin'
import type { VerifyOtpResult } from './VerifyOtpResultProvider'

interface Props {
  phoneNumber: string
  token: string
  result: VerifyOtpResult
}

/** Logs in with a phone number whose code has been verified. */
export function PhoneAccountPicker(props: Props) {
  const navigateAfterResponse = useNavigateAfterResponse()
  const dispatcher = useDispatcher()
  const { triggerAlert } = useAlert()
  const [isNewUser] = useState(() => isNewAccount(props.result))
  /** The route to open once the profile of a new account is saved. */
  const [target, setTarget] = useState<StoredRoute | null>(null)

  const open = ({ routeName, params }: StoredRoute) =>
    navigateAfterResponse(StackActions.popTo(routeName, params))

  // Called after a failed login. If the number has only one account, the login starts on mount, so this page has no
  // button to try again.
  const returnToNumber = () => {
    if (toPhoneAccounts(props.result).length > 1) return
    navigateAfterResponse(RouteActions.replace('PhoneNumberLogin'))
  }

  return (
    <RequestLogin
      onError={() => {
        triggerAlert({ message: generalFailure, variant: 'danger', position: 'sticky' })
        returnToNumber()
      }}
      onSuccess={(_session, _medium, redirect) => {
        dispatcher.dispatchSimilar('authWrapperLogin', true)
        if (isNewUser) return setTarget(redirect)
        triggerAlert({ message: 'Kamu berhasil masuk', variant: 'success', position: 'sticky' })
        open(redirect)
      }}
    >
      {requests => (
        <KeyboardAvoidingPage>
          <ScrollView style={{ flex: 1 }} keyboardShouldPersistTaps="handled">
            <Accounts
              {...props}
              requests={requests}
              isNewUser={isNewUser}
              onFailure={returnToNumber}
              onDone={target ? () => open(target) : undefined}
            />
          </ScrollView>
        </KeyboardAvoidingPage>
      )}
    </RequestLogin>
  )
}

function Accounts(
  props: Props & {
    requests: LoginRequests
    isNewUser: boolean
    onDone?: () => void
    onFailure: () => void
  },
) {
  const { requests, isNewUser, phoneNumber, result, onDone } = props
  const accounts = toPhoneAccounts(result)
  const logIn = usePhoneLogin(props, requests.requestPhoneNumberLogin)
  const login = {
    loggingIn: requests.loggingIn,
    doPhoneNumberLogin: (userID: string) =>
      logIn(userID).catch(failure => {
        props.onFailure()
        throw failure
      }),
  }
  return isNewUser ? (
    <PhoneNewAccountForm account={accounts[0]} onDone={onDone} {...login} />
  ) : (
    <PhoneAccountListView accounts={accounts} phoneNumber={phoneNumber} {...login} />
  )
}
