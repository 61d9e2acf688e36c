import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import type { CurrentUser } from '@/core/data/types'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { LoadingView } from '@/features/feed/LoadingView'
import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { keepFocus } from '@/platform/textField'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Text, useTheme, View } from '@/uikit'
import { describeMutationError } from '../describeMutationError'
import { findFieldError } from '../login/findFieldError'
import { useUpdateCurrentUserMutation } from '../operations/UpdateCurrentUserMutation'
import { aboutMeRules, nameRules } from '../profileRules'
import { type CaptchaHandle, TurnstileCaptchaView } from '../TurnstileCaptchaView'
import { toUserUpdate } from '../toUserUpdate'
import { ProfileTextField } from './ProfileTextField'
import type { PhoneAccount } from './phoneAccounts'

interface Props {
  account: PhoneAccount
  loggingIn: boolean
  doPhoneNumberLogin: (userID: string) => Promise<void>
  /** Opens the next page. Undefined until the login has ended. */
  onDone?: () => void
}

/** Logs in with the new account on mount, and shows the form for its profile. */
export function PhoneNewAccountForm({ account, doPhoneNumberLogin, ...props }: Props) {
  const user = useFindCurrentUserQuery().data?.FindCurrentUser

  // biome-ignore lint/correctness/useExhaustiveDependencies: only on mount
  useEffect(() => {
    doPhoneNumberLogin(account.id).catch(() => {})
  }, [])

  return (
    <View paddingX={24} paddingTop={20}>
      {user ? <ProfileForm user={user} {...props} /> : <LoadingView />}
    </View>
  )
}

function ProfileForm({
  user,
  loggingIn,
  onDone,
}: Pick<Props, 'loggingIn' | 'onDone'> & { user: CurrentUser }) {
  const { common } = useTheme()
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking()
  const [updateUser, { loading }] = useUpdateCurrentUserMutation()
  const captcha = useRef<CaptchaHandle>(null)
  const biography = useRef<TextInput>(null)
  const [isSolved, setIsSolved] = useState(false)
  const [name, setName] = useState('')
  const [aboutMe, setAboutMe] = useState('')
  const [nameError, setNameError] = useState('')
  const [aboutMeError, setAboutMeError] = useState('')
  const isBusy = loading || loggingIn

  const save = async () => {
    if (isBusy || !onDone) return
    trackEvent({ name: EventTypes.CLICK_CREATE_ACCOUNT })
    const wrongName = findFieldError(name, nameRules)
    const wrongAboutMe = findFieldError(aboutMe, aboutMeRules)
    setNameError(wrongName)
    setAboutMeError(wrongAboutMe)
    if (wrongName || wrongAboutMe) return
    try {
      await updateUser({
        variables: { user: toUserUpdate(user, { name: name.trim(), aboutMe }) },
        context: { captchaToken: captcha.current?.getResponse() },
      })
      triggerAlert({
        message: 'Akun kamu berhasil dibuat',
        variant: 'success',
        position: 'sticky',
      })
      onDone()
    } catch (failure) {
      triggerAlert({
        message: describeMutationError(failure),
        variant: 'danger',
        position: 'sticky',
      })
    }
    captcha.current?.reset()
    setIsSolved(false)
  }

  return (
    <>
      <Text size="small" textAlign="center" color={common.component.subText}>
        {t('login:phone-number.profile.title', 'Yuk lengkapi profilemu agar lebih dikenal')}
      </Text>
      <ProfileTextField
        label="Nama"
        qaTag="input-name"
        type="text"
        placeholder="Nama"
        value={name}
        maxLength={ProfileInputRules.MAX_NAME_LENGTH}
        rules={nameRules}
        error={nameError}
        onChange={setName}
        onInvalid={setNameError}
        onNext={() => biography.current?.focus()}
      />
      <ProfileTextField
        label="Biography"
        qaTag="input-biography"
        type="textarea"
        placeholder="Silahkan isi sesuai dengan kegiatan serta profesi kamu saat ini"
        value={aboutMe}
        maxLength={ProfileInputRules.MAX_ABOUT_LENGTH}
        rules={aboutMeRules}
        error={aboutMeError}
        onChange={setAboutMe}
        onInvalid={setAboutMeError}
        editorRef={biography}
      />
      <TurnstileCaptchaView
        ref={captcha}
        margin={[20, 0, 0, 0]}
        onSuccess={() => setIsSolved(true)}
        onError={() => setIsSolved(false)}
      />
      <View marginTop={24} {...keepFocus}>
        <Button
          variant="primary"
          block
          qaTag="btn-submit-register-phone-number-profile"
          disabled={isBusy || !isSolved}
          onClick={save}
        >
          {isBusy ? t('common:load', 'Memuat') : 'Simpan'}
        </Button>
      </View>
    </>
  )
}
