import { useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { patchCurrentUser } from '@/core/records/patchCurrentUser'
import { succeedIfSaved } from '@/core/records/succeedIfSaved'
import { RouteActions } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { keepFocus } from '@/platform/textField'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, View } from '@/uikit'
import { FormInputValidation } from '../login/FormInputValidation'
import { findFieldError } from '../login/findFieldError'
import { InactiveAccountModal } from '../login/InactiveAccountModal'
import { useVerifyOTPMutation } from '../operations/VerifyOTPMutation'
import { useVerifyUserPhoneMutation } from '../operations/VerifyUserPhoneMutation'
import { getCountDownKey, getInitialCountDownTime, startCodeCountdown } from './countDownTime'
import { codeRules } from './phoneNumberRules'
import { ResendCodeRow } from './ResendCodeRow'
import { useCodeErrors } from './useCodeErrors'
import { usePhoneNumberTypeDetector } from './usePhoneNumberTypeDetector'
import { useSendCode } from './useSendCode'
import { useVerifyOtpResult } from './VerifyOtpResultProvider'

/** Verifies the code that was sent to the phone number, and can send another one. */
export function VerifyOtpForm({ phoneNumber }: { phoneNumber: string }) {
  const navigateAfterResponse = useNavigateAfterResponse()
  const { type, loading: isUserLoading } = usePhoneNumberTypeDetector({ route: useRoute() })
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking()
  const { setVerifyOtpResult } = useVerifyOtpResult()
  const { sendCode, isSending } = useSendCode()
  const [verifyCode] = useVerifyOTPMutation({ fetchPolicy: 'no-cache' })
  const [verifyPhone, { client }] = useVerifyUserPhoneMutation()
  const { rules, showFailure, clearError } = useCodeErrors()
  const [code, setCode] = useState('')
  const [isChecking, setIsChecking] = useState(false)
  const [inputError, setInputError] = useState('')
  const readSecondsLeft = () => getInitialCountDownTime(getCountDownKey(phoneNumber))
  const [secondsLeft, setSecondsLeft] = useState(readSecondsLeft)

  const isBusy = isChecking || isUserLoading
  const isDisabled = isBusy || Boolean(rules.disableVerifyOTP)

  const findAccounts = async () => {
    const input = { otpToken: code, phoneNumber }
    return (await verifyCode({ variables: { input } })).data?.VerifyOTP
  }

  /** By code. The server accepts a code only once, so after a failed `verifyPhone` the next attempt needs its token. */
  const tokens = useRef<Record<string, string>>({})

  const verifyOwnNumber = async () => {
    const token = tokens.current[code] || ((await findAccounts())?.token ?? '')
    tokens.current[code] = token
    const { data } = await verifyPhone({ variables: { token } })
    return data?.VerifyUserPhone === true
  }

  const checkOnSetting = async () => {
    // A code can be used only once. An earlier attempt may have succeeded, and only its response been lost.
    const isVerified = await verifyOwnNumber().catch(
      succeedIfSaved(client, user => user.phoneVerified === true),
    )
    if (isVerified) {
      patchCurrentUser(client.cache, () => ({ phoneVerified: true }))
      navigateAfterResponse(RouteActions.popTo('UserProfileSetting'))
    }
    triggerAlert({
      message: isVerified
        ? t(
            'login:phone-number.success.verification-success',
            'Nomor handphone berhasil diverifikasi',
          )
        : t('login:phone-number.error.verification-failed', 'Nomor handphone gagal diverifikasi'),
      variant: isVerified ? 'success' : 'danger',
      position: 'sticky',
    })
  }

  const check = async () => {
    const failure = findFieldError(code, codeRules)
    setInputError(failure)
    if (failure) return
    if (type === 'SETTING') return checkOnSetting()
    setVerifyOtpResult((await findAccounts()) ?? null)
    navigateAfterResponse(RouteActions.replace('PhoneNumberRegisterProfile', { phoneNumber }))
  }

  const submit = async () => {
    if (isDisabled) return
    setIsChecking(true)
    await check().catch(showFailure)
    setIsChecking(false)
    trackEvent({ name: EventTypes.CLICK_SEND_VERIFICATION })
  }

  const resend = async () => {
    if (isSending) return
    trackEvent({ name: EventTypes.CLICK_RESEND_VERIFICATION })
    try {
      await sendCode(phoneNumber)
      tokens.current = {}
      startCodeCountdown(phoneNumber)
      setSecondsLeft(readSecondsLeft())
      clearError()
    } catch (failure) {
      showFailure(failure)
    }
  }

  return (
    <>
      <FormInputValidation
        type="number"
        qaTag="input-OTP"
        placeholder="Kode OTP"
        constraints={codeRules}
        error={inputError}
        onInvalid={setInputError}
        inputProps={{
          value: code,
          onChange: setCode,
          autoComplete: 'sms-otp',
          textContentType: 'oneTimeCode',
          onSubmit: submit,
        }}
      />
      {!rules.disableRequestOTP && (
        <ResendCodeRow
          secondsLeft={secondsLeft}
          onUnlock={() => setSecondsLeft(0)}
          onResend={resend}
        />
      )}
      <View marginTop={24} {...keepFocus}>
        <Button
          variant="primary"
          block
          qaTag="btn-submit-verify-otp"
          disabled={isDisabled}
          onClick={submit}
        >
          {isBusy ? t('common:load', 'Memuat') : 'Verifikasi'}
        </Button>
      </View>
      {rules.showInactiveUserModal && <InactiveAccountModal closeModal={clearError} />}
    </>
  )
}
