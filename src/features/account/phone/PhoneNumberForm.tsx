import { useApolloClient } from '@apollo/client/react'
import { useRef, useState } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { succeedIfSaved } from '@/core/records/succeedIfSaved'
import { RouteActions } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { keepFocus } from '@/platform/textField'
import { useAlert } from '@/shell/alerts/first'
import { readPhoneNumber } from '@/shell/sharedUtils/readPhoneNumber'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Icon, View } from '@/uikit'
import { ConfirmChangeModal } from '../ConfirmChangeModal'
import { toErrorConfig } from '../describeMutationError'
import { type ErrorConfig, getErrorConfig } from '../getErrorConfig'
import { FormInputValidation } from '../login/FormInputValidation'
import { findFieldError } from '../login/findFieldError'
import { InactiveAccountModal } from '../login/InactiveAccountModal'
import { useAccountRequest } from '../login/useAccountRequest'
import { type CaptchaHandle, TurnstileCaptchaView } from '../TurnstileCaptchaView'
import { toUserUpdate } from '../toUserUpdate'
import { useProfileUpdate } from '../useProfileUpdate'
import { CountryCodePicker } from './CountryCodePicker'
import { startCodeCountdown } from './countDownTime'
import { phoneNumberLoginPageTrack } from './phoneNumberLoginPageTrack'
import { phoneNumberRules } from './phoneNumberRules'
import type { PhoneNumberType } from './usePhoneNumberTypeDetector'
import { useSendCode } from './useSendCode'

interface Props {
  type: PhoneNumberType
  user?: CurrentUser | null
  userLoading: boolean
}

/** Sends a code to a phone number. In the settings it also changes or removes the user's number. */
export function PhoneNumberForm({ type, user, userLoading }: Props) {
  const isSetting = type === 'SETTING'
  const navigateAfterResponse = useNavigateAfterResponse()
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking(phoneNumberLoginPageTrack({ type, user }), {
    dispatchOnMount: true,
  })
  const { sendCode, isSending } = useSendCode()
  const client = useApolloClient()
  const save = useProfileUpdate()
  const change = useAccountRequest()
  const captcha = useRef<CaptchaHandle>(null)
  const stored = readPhoneNumber(user?.phone ?? '')?.national ?? ''
  const [text, setText] = useEditedNumber(stored)
  const [inputError, setInputError] = useState('')
  const [isSolved, setIsSolved] = useState(false)
  const [errorConfig, setErrorConfig] = useState<ErrorConfig | null>(null)
  /** The number in the confirmation dialog: empty for a removal, null while the dialog is closed. */
  const [numberToConfirm, setNumberToConfirm] = useState<string | null>(null)

  const number = readPhoneNumber(text)
  const isUnchanged = number !== null && number.national === stored
  const isRemoval = !text && Boolean(stored)
  const isDone = isUnchanged && user?.phoneVerified === true
  const isBusy = userLoading || isSending || change.isSending
  const isDisabled = isBusy || isDone || !isSolved
  const rules = isRemoval ? [] : phoneNumberRules

  const showBanner = (message: string, variant: 'success' | 'danger', onClose?: () => void) =>
    triggerAlert({ message, variant, position: 'sticky', onClose })

  const showFailure = (failure: unknown) => {
    const config = toErrorConfig(failure)
    setErrorConfig(config)
    if (!config.rules.showInactiveUserModal) {
      showBanner(config.message, 'danger', () => setErrorConfig(null))
    }
  }

  const requestCode = async (phoneNumber: string) => {
    await sendCode(phoneNumber)
    startCodeCountdown(phoneNumber)
    const page = isSetting ? 'PhoneNumberSettingVerifyOtp' : 'PhoneNumberVerifyOtp'
    navigateAfterResponse(RouteActions.replace(page, { phoneNumber }))
  }

  const changeNumber = async (phone: string) => {
    try {
      await save(latest => toUserUpdate(latest, { phone }), captcha.current?.getResponse()).catch(
        succeedIfSaved(client, saved => (readPhoneNumber(saved.phone ?? '')?.e164 ?? '') === phone),
      )
      if (phone) await requestCode(phone)
      else {
        showBanner(
          t('login:phone-number.success.delete', 'Nomor handphone berhasil dikosongkan'),
          'success',
        )
        navigateAfterResponse(RouteActions.popTo('UserProfileSetting'))
      }
    } catch (failure) {
      showFailure(failure)
    }
    captcha.current?.reset()
    setIsSolved(false)
    setNumberToConfirm(null)
  }

  const openConfirmation = (phone: string) => {
    if (user?.emailVerified) setNumberToConfirm(phone)
    else showBanner(getErrorConfig(t, 'email is unverified').message, 'danger')
  }

  /**
   * Checks the number, and sends a code or opens the confirmation. Returns the `submit_information` of the tracking
   * event.
   */
  const send = () => {
    const failure = findFieldError(text, rules)
    setInputError(failure)
    if (failure) return 'verification_phone_number'
    if (isRemoval) {
      openConfirmation('')
      return 'delete_phone_number'
    }
    if (!number?.isValid) {
      setInputError('Hanya dapat menerima nomor Indonesia')
      return 'verification_phone_number'
    }
    if (isSetting && !isUnchanged) {
      openConfirmation(number.e164)
      return 'edit_phone_number'
    }
    requestCode(number.e164).catch(showFailure)
    return 'verification_phone_number'
  }

  const submit = () => {
    if (isDisabled) return
    const submit_information = send()
    trackEvent({
      name: EventTypes.CLICK_SUBMIT_PHONE,
      context: { no_hp: number?.e164 ?? text, ...(isSetting && { submit_information }) },
    })
  }

  return (
    <>
      <View flexDirection="row">
        <CountryCodePicker />
        <View flex={1} marginLeft={8}>
          <FormInputValidation
            type="number"
            qaTag="input-phone-number"
            placeholder="Nomor Handphone"
            constraints={rules}
            error={inputError}
            onInvalid={setInputError}
            addOnRight={isDone ? <Icon name="verified-green" size="small" /> : undefined}
            inputProps={{
              value: text,
              onChange: setText,
              autoComplete: 'tel',
              onSubmit: submit,
            }}
          />
        </View>
      </View>
      <TurnstileCaptchaView
        ref={captcha}
        margin={[24, 0, 0, 0]}
        onSuccess={() => setIsSolved(true)}
        onError={() => setIsSolved(false)}
      />
      <View marginTop={24} {...keepFocus}>
        <Button
          variant="primary"
          block
          qaTag="btn-submit-login-phone"
          disabled={isDisabled}
          onClick={submit}
        >
          {isBusy
            ? t('common:load', 'Memuat')
            : isSetting
              ? t('common:simpan', 'Simpan')
              : t('common:continue', 'Lanjutkan')}
        </Button>
      </View>
      {numberToConfirm !== null && (
        <ConfirmChangeModal
          title="Ubah Nomor"
          subject="nomor handphone"
          cancelText="Batal"
          value={numberToConfirm}
          isBusy={isBusy}
          onConfirm={() => change.send(() => changeNumber(numberToConfirm))}
          onClose={() => setNumberToConfirm(null)}
        />
      )}
      {errorConfig?.rules.showInactiveUserModal && (
        <InactiveAccountModal closeModal={() => setErrorConfig(null)} />
      )}
    </>
  )
}

/** The number in the field. When the user's stored number loads or changes, it replaces what was typed. */
function useEditedNumber(stored: string) {
  const [lastStored, setLastStored] = useState(stored)
  const [text, setText] = useState(stored)
  if (lastStored !== stored) {
    setLastStored(stored)
    setText(stored)
  }
  return [text, setText] as const
}
