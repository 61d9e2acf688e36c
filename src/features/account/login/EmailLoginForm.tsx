import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { keepFocus } from '@/platform/textField'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, LabelLink, Text, TouchMargin, View } from '@/uikit'
import { FormInputValidation } from './FormInputValidation'
import { emailRules, passwordRules } from './fieldRules'
import { findFieldError } from './findFieldError'

interface Props {
  /** The server has rejected the last login. */
  isRejected: boolean
  /** A login is in progress. */
  isBusy: boolean
  onSubmit: (email: string, password: string) => void
}

export function EmailLoginForm({ isRejected, isBusy, onSubmit }: Props) {
  const { trackEvent } = useTracking()
  const passwordField = useRef<TextInput>(null)
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [emailError, setEmailError] = useState('')
  const [passwordError, setPasswordError] = useState('')
  const rejectionMessage = isRejected
    ? t('login:wrong-email-or-password', 'Email atau Password Salah')
    : ''

  const submit = () => {
    // During a login `FormWrapper` blocks touches, but not the submit key of the keyboard.
    if (isBusy) return
    const wrongEmail = findFieldError(email, emailRules)
    const wrongPassword = findFieldError(password, passwordRules)
    setEmailError(wrongEmail)
    setPasswordError(wrongPassword)
    if (!wrongEmail && !wrongPassword) onSubmit(email, password)
  }

  return (
    <>
      <FormInputValidation
        type="email"
        qaTag="form-input-email"
        placeholder={t('common:email', 'Email')}
        constraints={emailRules}
        error={emailError || rejectionMessage}
        onInvalid={setEmailError}
        inputProps={{
          value: email,
          onChange: setEmail,
          autoCapitalize: 'none',
          autoComplete: 'email',
          textContentType: 'emailAddress',
          returnKeyType: 'next',
          submitBehavior: 'submit',
          onSubmit: () => passwordField.current?.focus(),
        }}
      />
      <View height={16} />
      <FormInputValidation
        type="password"
        qaTag="form-input-password"
        placeholder={t('common:passowrd', 'Password')}
        constraints={passwordRules}
        error={passwordError || rejectionMessage}
        onInvalid={setPasswordError}
        editorRef={passwordField}
        inputProps={{
          value: password,
          onChange: setPassword,
          autoCapitalize: 'none',
          autoComplete: 'current-password',
          textContentType: 'password',
          returnKeyType: 'go',
          onSubmit: submit,
        }}
      />
      <View marginY={16} flexAlignItems="flex-end">
        <LabelLink
          to="/forgot-password"
          qaTag="forgot-password"
          onClick={() => trackEvent({ name: EventTypes.CLICK_FORGOT_PASSWORD })}
        >
          <Text size="small" color="blue">
            {t('login:forgot-password', 'Lupa password?')}
          </Text>
          <TouchMargin x={8} y={12} />
        </LabelLink>
      </View>
      {/* Without `keepFocus` a press would blur the field, and its validation error would move the button away. */}
      <View {...keepFocus}>
        <Button variant="primary" block qaTag="btn-submit-login" disabled={isBusy} onClick={submit}>
          {t('common:login', 'Masuk')}
        </Button>
      </View>
    </>
  )
}
