import type { CurrentUser } from '@/core/data/types'
import { useResendMainEmailVerificationMutation } from '../operations/ResendMainEmailVerificationMutation'
import { useResendNewUserEmailMutation } from '../operations/ResendNewUserEmailMutation'
import { isSameEmail } from './ownEmails'

/** Sends the verification mail for one of the user's addresses again. Rejects on failure. */
export function useResendVerification(user: CurrentUser) {
  const [resendMain, main] = useResendMainEmailVerificationMutation()
  const [resendBackup, backup] = useResendNewUserEmailMutation()
  const resend = (email: string): Promise<unknown> =>
    isSameEmail(user.email, email)
      ? resendMain({ variables: { email } })
      : resendBackup({ variables: { userID: user.id, email } })
  return { resend, isResending: main.loading || backup.loading }
}
