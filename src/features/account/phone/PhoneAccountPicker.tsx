import { StackActions, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import type { StoredRoute } from '@/core/data/AuthHelper'
import { useAlert } from '@/shell/alerts/first'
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

/** Turns a number whose code was right into a login. */
export function PhoneAccountPicker(props: Props) {
  const navigation = useNavigation()
  const { triggerAlert } = useAlert()
  const [isNewUser] = useState(() => isNewAccount(props.result))
  /** Where a new account leads once its profile is written. */
  const [target, setTarget] = useState<StoredRoute | null>(null)

  const open = ({ routeName, params }: StoredRoute) =>
    navigation.dispatch(StackActions.popTo(routeName, params))

  return (
    <RequestLogin
      onSuccess={(_session, _medium, redirect) => {
        if (isNewUser) return setTarget(redirect)
        triggerAlert({ message: 'Kamu berhasil masuk', variant: 'success', position: 'sticky' })
        open(redirect)
      }}
    >
      {requests => (
        <ScrollView style={{ flex: 1 }} keyboardShouldPersistTaps="handled">
          <Accounts
            {...props}
            requests={requests}
            isNewUser={isNewUser}
            onDone={target ? () => open(target) : undefined}
          />
        </ScrollView>
      )}
    </RequestLogin>
  )
}

function Accounts(
  props: Props & { requests: LoginRequests; isNewUser: boolean; onDone?: () => void },
) {
  const { requests, isNewUser, phoneNumber, result, onDone } = props
  const accounts = toPhoneAccounts(result)
  const login = {
    loggingIn: requests.loggingIn,
    doPhoneNumberLogin: usePhoneLogin(props, requests.requestPhoneNumberLogin),
  }
  return isNewUser ? (
    <PhoneNewAccountForm account={accounts[0]} onDone={onDone} {...login} />
  ) : (
    <PhoneAccountListView accounts={accounts} phoneNumber={phoneNumber} {...login} />
  )
}
