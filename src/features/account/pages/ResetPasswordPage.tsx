import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { RouteActions, useRouteParams, useStackNavigation } from '@/navigation/routes'
import { NotFoundState } from '@/shell/InvariantView'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { PageViewTracking } from '@/tracking/PageViewTracking'
import { View } from '@/uikit/core/primitives/View'
import { ExpiredLink } from '../email/ExpiredLink'
import { readLinkQuery } from '../email/linkQuery'
import { useLinkCheck } from '../email/useLinkCheck'
import { askAccountService } from '../login/accountService'
import { FormInputPassword } from '../login/FormInputPassword'
import { FormWrapper } from '../login/FormWrapper'
import { repeatedPasswordRules } from '../login/fieldRules'
import { findFieldError } from '../login/findFieldError'
import { SubmitButton } from '../login/SubmitButton'
import { useAccountRequest } from '../login/useAccountRequest'
import { useTell } from '../login/useTell'

interface Link {
  email: string
  token: string
}

export default function ResetPasswordPage() {
  const read = readLinkQuery(useRouteParams<'ResetPassword'>().query)
  const [email, token] = [read('email'), read('token')]
  if (!email || !token) return <NotFoundState />
  return <CheckedLink key={email + token} email={email} token={token} />
}

function CheckedLink({ email, token }: Link) {
  const navigation = useStackNavigation()
  const { status, retry } = useLinkCheck('/user/password/recovery/verify_token', { token })
  if (status === 'checking') return null
  if (status === 'failed') return <ServerDown onRetry={retry} />

  const resend = async () => {
    await askAccountService('/user/password/recovery', { email })
    navigation.dispatch(goToHomeAction)
  }
  return (
    <Track part={{ page: PageTypes.RESET_PASSWORD, context: { verification_status_type: status } }}>
      <PageViewTracking page={PageTypes.RESET_PASSWORD} />
      {status === 'expired' ? (
        <ExpiredLink desc={t('login:expired-reset-password-instruction')} resend={resend} />
      ) : (
        <NewPasswordForm email={email} token={token} />
      )}
    </Track>
  )
}

const typing = { autoCapitalize: 'none', textContentType: 'newPassword' } as const

function NewPasswordForm(link: Link) {
  const navigation = useStackNavigation()
  const tell = useTell()
  const { trackEvent } = useTracking()
  const { send, isSending } = useAccountRequest()
  const repeatedField = useRef<TextInput>(null)
  const [password, setPassword] = useState('')
  const [repeated, setRepeated] = useState('')

  const save = () => {
    trackEvent({ name: EventTypes.CLICK_SUBMIT_PASSWORD })
    if (findFieldError(repeated, repeatedPasswordRules, { password })) {
      return tell.failure(t('validation:wrong-password', 'Password salah'))
    }
    send(async () => {
      await askAccountService('/user/password/recovery/formsubmit', { ...link, password })
      navigation.dispatch(RouteActions.popTo('Login'))
    })
  }

  return (
    <FormWrapper
      desc={t(
        'login:reset-password-instruction',
        'Masukkan password baru untuk keamanan akun Anda',
      )}
    >
      <FormInputPassword
        placeholder={t('common:password', 'Password')}
        inputProps={{
          ...typing,
          value: password,
          onChange: setPassword,
          returnKeyType: 'next',
          submitBehavior: 'submit',
          onSubmit: () => repeatedField.current?.focus(),
        }}
      />
      <View marginY={16}>
        <FormInputPassword
          placeholder={t('common:confirm-password', 'Ulangi password')}
          editorRef={repeatedField}
          inputProps={{
            ...typing,
            value: repeated,
            onChange: setRepeated,
            returnKeyType: 'go',
            onSubmit: save,
          }}
        />
      </View>
      <SubmitButton qaTag="btn-save" disabled={isSending} onClick={save}>
        {t('common:save', 'Simpan')}
      </SubmitButton>
    </FormWrapper>
  )
}
