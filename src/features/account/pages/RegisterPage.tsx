import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useDispatcher } from '@/tracking/Dispatcher'
import { useTracking } from '@/tracking/layer'
import { LabelLink, Text, TouchMargin, View } from '@/uikit'
import { RegisterForm } from '../email/RegisterForm'
import { FormWrapper } from '../login/FormWrapper'
import { generalFailure } from '../login/failureText'
import { emailRules } from '../login/fieldRules'
import { LoginProviderButtons } from '../login/LoginProviderButtons'
import { RequestLogin } from '../login/RequestLogin'
import { INACTIVE_ACCOUNT } from '../login/requestSession'
import { UserPolicyAgreement } from '../login/UserPolicyAgreement'
import { useField } from '../login/useField'

/** If the login at a provider fails with this message, the reader has cancelled it, and the page shows no error. */
const CANCELLED = 'authResponse is not complete'

export default function RegisterPage() {
  const { trackEvent, Track } = useTracking({ page: PageTypes.REGISTER }, { dispatchOnMount: true })
  const email = useField(emailRules)
  const dispatcher = useDispatcher()

  const showProviderFailure = (message: string, isRejected: boolean) => {
    if (message === CANCELLED) return
    email.setError(((isRejected || message === INACTIVE_ACCOUNT) && message) || generalFailure)
  }

  return (
    <Track>
      <RequestLogin
        onSuccess={() => dispatcher.dispatchSimilar('authWrapperLogin', true)}
        onError={showProviderFailure}
      >
        {requests => (
          <FormWrapper loading={requests.loggingIn} desc={t('login:email-register-instruction')}>
            <RegisterForm email={email} />
            <LoginProviderButtons requests={requests} tracksProviders={false} />
            <View marginTop={12} flexAlignItems="center">
              <LabelLink
                to="/login"
                qaTag="link-login"
                onClick={() => trackEvent({ name: EventTypes.CLICK_LOGIN })}
              >
                <Text size="small">
                  {t('login:have-an-account', 'Sudah punya akun?')}{' '}
                  <Text size="small" color="blue">
                    {t('common:login', 'Masuk')}
                  </Text>
                </Text>
                <TouchMargin x={8} y={12} />
              </LabelLink>
            </View>
            <UserPolicyAgreement />
          </FormWrapper>
        )}
      </RequestLogin>
    </Track>
  )
}
