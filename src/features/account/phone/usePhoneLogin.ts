import type { DataError } from '@/core/data/errors'
import { getErrorMessage } from '@/features/comments/getErrorMessage'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { generalFailure } from '../login/failureText'
import { startLogin } from '../login/loginInProgress'
import type { LoginRequests } from '../login/RequestLogin'
import { useCreateSessionByPhoneMutation } from '../operations/CreateSessionByPhoneMutation'

interface Proof {
  phoneNumber: string
  token: string
  isNewUser: boolean
}

/** Logs in to one of the phone number's accounts. The page opens the next screen. */
export function usePhoneLogin(
  { phoneNumber, token, isNewUser }: Proof,
  requestPhoneNumberLogin: LoginRequests['requestPhoneNumberLogin'],
) {
  const { triggerAlert } = useAlert()
  const [createSession] = useCreateSessionByPhoneMutation()

  const showError = (message: string) =>
    triggerAlert({ message, variant: 'danger', position: 'sticky' })

  const requestSession = async (userID: string) => {
    const variables = { userID, phone: phoneNumber, token }
    const { data } = await createSession({ variables }).catch((failure: DataError) => {
      showError(failure.graphQLErrors ? getErrorMessage(failure) : generalFailure)
      throw failure
    })
    const session = data?.CreateSessionByPhone
    if (session) return session
    const message = t(
      'common:error.code-500-v2',
      'Maaf, sedang terjadi kesalahan, silahkan coba beberapa saat lagi',
    )
    showError(message)
    throw new Error(message)
  }

  return async (userID: string) => {
    const isNewest = startLogin()
    const session = await requestSession(userID)
    if (!isNewest()) return
    requestPhoneNumberLogin(
      {
        access_token: session.accessToken ?? '',
        refresh_token: session.refreshToken ?? '',
        expires_at: session.accessTokenExpiredAt ?? '',
        is_new_user: isNewUser,
      },
      { skipRedirect: true },
    )
  }
}
