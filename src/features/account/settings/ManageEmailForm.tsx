import { useRef, useState } from 'react'
import type { CurrentUser } from '@/core/data/types'
import { RouteActions } from '@/navigation/routes'
import { useNavigateAfterResponse } from '@/navigation/useNavigateAfterResponse'
import { t } from '@/shell/texts'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { FormInput, Icon, View } from '@/uikit'
import { ConfirmChangeModal } from '../ConfirmChangeModal'
import { describeMutationError } from '../describeMutationError'
import { emailQuery } from '../email/linkQuery'
import { isSameEmail } from '../email/ownEmails'
import { getErrorConfig } from '../getErrorConfig'
import { MAX_EMAIL_LENGTH } from '../login/fieldRules'
import { SubmitButton } from '../login/SubmitButton'
import { useAccountRequest } from '../login/useAccountRequest'
import { useStickyAlert } from '../login/useStickyAlert'
import { verifiedContacts } from '../phone/phoneNumberLoginPageTrack'
import { type CaptchaHandle, TurnstileCaptchaView } from '../TurnstileCaptchaView'
import { findEntryError, getManagedEmail } from './managedEmail'
import { BackupEmailLostError, useEmailMutations } from './useEmailMutations'

const manageEmailFormTracker = (user: CurrentUser) => ({
  page: PageTypes.MANAGE_EMAIL,
  context: verifiedContacts(user),
})

const describe = (failure: unknown) =>
  failure instanceof BackupEmailLostError
    ? `Email cadangan lama sudah dihapus, tetapi yang baru gagal ditambahkan. ${describeMutationError(failure.failure)}`
    : describeMutationError(failure)

const verifiedMark = <Icon name="verified-green" size="small" />

/** Changes the main email until it is verified, and the backup email from then on. */
export function ManageEmailForm({ user }: { user: CurrentUser }) {
  const navigateAfterResponse = useNavigateAfterResponse()
  const alert = useStickyAlert()
  const { trackEvent } = useTracking(manageEmailFormTracker(user), { dispatchOnMount: true })
  const managed = getManagedEmail(user)
  const { isBackup, stored, isVerified } = managed
  const mutations = useEmailMutations(user, managed)
  const change = useAccountRequest()
  const captcha = useRef<CaptchaHandle>(null)
  const [entry, setEntry] = useState(stored)
  const [error, setError] = useState('')
  const [isSolved, setIsSolved] = useState(false)
  const [isConfirming, setIsConfirming] = useState(false)
  const isDone = isVerified && isSameEmail(entry, stored)
  const canSave =
    !error && !mutations.isBusy && !isConfirming && isSolved && (isBackup ? !isDone : entry !== '')

  const check = (text: string) => {
    const message = findEntryError(text, managed)
    setError(message)
    return !message
  }

  const submit = async () => {
    await mutations.submit(entry, captcha.current?.getResponse()).then(
      () =>
        navigateAfterResponse(
          RouteActions.push('VerifyEmail', { query: emailQuery(entry.toLowerCase()) }),
        ),
      failure => alert.failure(describe(failure)),
    )
    captcha.current?.reset()
    setIsSolved(false)
    setIsConfirming(false)
  }

  const remove = async () => {
    await mutations.remove().then(
      () => {
        alert.success(t('profile:verify-email.success.delete-secondary'))
        navigateAfterResponse(RouteActions.popTo('UserProfileSetting'))
      },
      failure => alert.failure(describeMutationError(failure)),
    )
    setIsConfirming(false)
  }

  /**
   * Checks the email, and saves it or opens the confirmation. Returns the `submit_information` of the tracking event.
   */
  const send = () => {
    const verification = isBackup ? 'verification_secondary_email' : 'verification_email'
    if (!check(entry)) return verification
    if (isSameEmail(entry, stored)) {
      submit()
      return verification
    }
    if (isBackup || user.phoneVerified) setIsConfirming(true)
    else alert.failure(getErrorConfig(t, 'phone is unverified').message)
    if (!isBackup) return 'edit_email'
    return entry ? 'edit_secondary_email' : 'delete_secondary_email'
  }
  const save = () =>
    trackEvent({ name: EventTypes.CLICK_SUBMIT_EMAIL, context: { submit_information: send() } })

  const mainPlaceholder = t('profile:enter-email', 'Masukkan email')
  return (
    <>
      {isBackup && (
        <View marginBottom={16}>
          <FormInput
            type="email"
            qaTag="input-email"
            placeholder={mainPlaceholder}
            addOnRight={verifiedMark}
            inputProps={{ value: user.email ?? '', disabled: true }}
          />
        </View>
      )}
      <View marginBottom={32}>
        <FormInput
          type="email"
          qaTag={isBackup ? 'input-additional-email' : 'input-email'}
          placeholder={isBackup ? t('profile:enter-additional-email') : mainPlaceholder}
          errorText={error}
          addOnRight={isDone ? verifiedMark : undefined}
          inputProps={{
            value: entry,
            onChange: text => {
              setEntry(text)
              // The button is disabled while there is an error, so the error must disappear as soon as the text is
              // valid.
              if (error) check(text)
            },
            onEndEditing: () => check(entry),
            onSubmit: () => {
              if (canSave) save()
            },
            maxLength: MAX_EMAIL_LENGTH,
            autoCapitalize: 'none',
            autoComplete: 'email',
            textContentType: 'emailAddress',
          }}
        />
      </View>
      <TurnstileCaptchaView
        ref={captcha}
        margin={[0, 0, 24, 0]}
        onSuccess={() => setIsSolved(true)}
        onError={() => setIsSolved(false)}
      />
      <SubmitButton qaTag="btn-save" disabled={!canSave} onClick={save}>
        {mutations.isBusy ? t('common:load', 'Memuat') : t('common:save', 'Simpan')}
      </SubmitButton>
      {isConfirming && (
        <ConfirmChangeModal
          title="Ubah Email"
          subject={isBackup ? 'email cadangan' : 'email utama'}
          value={entry}
          cancelText={t('common:no', 'Tidak')}
          isBusy={mutations.isBusy}
          onConfirm={() => change.send(entry ? submit : remove)}
          onClose={() => setIsConfirming(false)}
        />
      )}
    </>
  )
}
