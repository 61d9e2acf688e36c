import { useState } from 'react'
import { ActivityIndicator } from 'react-native'
import type { CurrentUser } from '@/core/data/types'
import { useRouteParams } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { colors, FormInput, Text, View } from '@/uikit'
import { getErrorConfig } from '../getErrorConfig'
import { FormWrapper } from '../login/FormWrapper'
import { generalFailure } from '../login/failureText'
import { SubmitButton } from '../login/SubmitButton'
import { useStickyAlert } from '../login/useStickyAlert'
import { useSendAccountDeletionVerificationEmailMutation } from '../operations/SendAccountDeletionVerificationEmailMutation'
import { useVerifyOTPAccountDeletionMutation } from '../operations/VerifyOTPAccountDeletionMutation'
import { DeleteAccountVerificationModal } from '../settings/deletion/DeleteAccountVerificationModal'
import { WithCurrentUser } from '../settings/WithCurrentUser'
import { formatCountdown, useCountdown } from '../useCountdown'

const CODE_LENGTH = 6
const RESEND_SECONDS = 60

export default function UserDeleteAccountVerificationPage() {
  return <WithCurrentUser>{user => <CodeForm user={user} />}</WithCurrentUser>
}

function CodeForm({ user }: { user: CurrentUser }) {
  const { deleteReason, otherReason } = useRouteParams<'UserDeleteAccountVerification'>()
  const alert = useStickyAlert()
  const [verifyCode, { loading }] = useVerifyOTPAccountDeletionMutation({ fetchPolicy: 'no-cache' })
  const [code, setCode] = useState('')
  /**
   * The token of a verified code. A code can be verified only once, so the token stays when the reader closes the
   * confirmation.
   */
  const [verified, setVerified] = useState({ code: '', token: '' })
  const [isConfirming, setIsConfirming] = useState(false)

  const canVerify = !loading && code.length === CODE_LENGTH
  const verify = async () => {
    if (code === verified.code) return setIsConfirming(true)
    try {
      const { data } = await verifyCode({ variables: { otp: code } })
      const token = data?.VerifyOTPAccountDeletion
      if (!token) return alert.failure(describeCodeFailure())
      setVerified({ code, token })
      setIsConfirming(true)
    } catch (failure) {
      alert.failure(describeCodeFailure((failure as Error).message))
    }
  }

  return (
    <FormWrapper
      desc={
        <Text textAlign="center">
          Masukkan kode verifikasi yang telah dikirim melalui email kamu{' '}
          <Text fontWeight="bold">{user.email}</Text>. Bagi pengguna Facebook, jika tidak
          mendapatkan kode verifikasi melalui email, silakan cek pesan masuk di Facebook.
        </Text>
      }
    >
      <FormInput
        type="number"
        placeholder="Masukkan kode verifikasi"
        maximumCharacter={CODE_LENGTH}
        inputProps={{
          value: code,
          onChange: text => text.length <= CODE_LENGTH && setCode(text.replace(/\D/g, '')),
          textContentType: 'oneTimeCode',
          onSubmit: () => {
            if (canVerify) verify()
          },
        }}
      />
      <View marginTop={12} marginBottom={24}>
        <ResendLine />
      </View>
      <SubmitButton disabled={!canVerify} onClick={verify}>
        {loading ? <ActivityIndicator color={colors.white} /> : 'Verifikasi'}
      </SubmitButton>
      {isConfirming && (
        <DeleteAccountVerificationModal
          user={user}
          reason={deleteReason}
          remarks={otherReason}
          token={verified.token}
          onClose={() => setIsConfirming(false)}
        />
      )}
    </FormWrapper>
  )
}

function ResendLine() {
  const alert = useStickyAlert()
  const [sendCode] = useSendAccountDeletionVerificationEmailMutation()
  const { seconds, started, startCountdown } = useCountdown(RESEND_SECONDS)
  const resend = () => {
    startCountdown()
    sendCode().catch(() => {
      startCountdown(0)
      alert.failure(generalFailure)
    })
  }
  return (
    <Text size="small" colorScheme="secondary" textAlign="center">
      {started
        ? `Kode dapat dikirim ulang dalam ${formatCountdown(seconds)} detik`
        : 'Belum dapat kode verifikasi? '}
      {!started && (
        <Text size="small" color="blue" accessibilityRole="link" onPress={resend}>
          Kirim Ulang
        </Text>
      )}
    </Text>
  )
}

function describeCodeFailure(message = '') {
  if (message.includes('otp has expired')) {
    return 'Kode OTP telah kedaluwarsa atau salah sebanyak 5 kali. Lakukan kirim ulang.'
  }
  if (message.includes('otp already verified'))
    return getErrorConfig(t, 'otp already verified').message
  return message.includes('wrong otp code')
    ? 'Kode verifikasi salah.'
    : 'Gagal melakukan verifikasi kode otp'
}
