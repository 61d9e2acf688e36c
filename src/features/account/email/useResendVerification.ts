import type { CurrentUser } from '@/core/data/types'
import { useResendMainEmailVerificationMutation } from '../operations/ResendMainEmailVerificationMutation'
import { useResendNewUserEmailMutation } from '../operations/ResendNewUserEmailMutation'
import { isSameAddress } from './ownAddresses'

/** Sends the verification mail for one of the user's addresses again. Rejects on failure. */
export function useResendVerification(user: CurrentUser) {
  const [resendMain, main] = useResendMainEmailVerificationMutation()
  const [resendBackup, backup] = useResendNewUserEmailMutation()
  const resend = (email: string): Promise<unknown> =>
    isSameAddress(user.email, email)
      ? resendMain({ variables: { email } })
      : resendBackup({ variables: { userID: user.id, email } })
  return { resend, isResending: main.loading || backup.loading }
}
