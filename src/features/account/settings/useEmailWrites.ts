import type { CurrentUser } from '@/core/data/types'
import { isSameAddress } from '../email/ownAddresses'
import { useResendVerification } from '../email/useResendVerification'
import { useAddNewUserEmailMutation } from '../operations/AddNewUserEmailMutation'
import { useDeleteUserEmailMutation } from '../operations/DeleteUserEmailMutation'
import { useUpdateCurrentUserMutation } from '../operations/UpdateCurrentUserMutation'
import { toUserUpdate } from '../toUserUpdate'
import type { ManagedEmail } from './managedEmail'

/** Both writes reject when they fail. */
export function useEmailWrites(user: CurrentUser, { isBackup, stored }: ManagedEmail) {
  const { resend, isResending } = useResendVerification(user)
  const [addEmail, adding] = useAddNewUserEmailMutation()
  const [deleteEmail, deleting] = useDeleteUserEmailMutation()
  const [updateUser, updating] = useUpdateCurrentUserMutation()

  const remove = () => deleteEmail({ variables: { userID: user.id, email: stored } })

  /** Ends with a verification mail to the address. */
  const submit = async (email: string, captchaToken?: string) => {
    const context = { captchaToken }
    if (isSameAddress(email, stored)) return resend(email)
    if (!isBackup)
      return updateUser({ variables: { user: toUserUpdate(user, { email }) }, context })
    // The old backup goes last, so that no failure leaves the account without one. If only its removal
    // fails, that is all the next try has to do.
    const isAdded = user.emails?.some(entry => isSameAddress(entry.email, email))
    if (!isAdded) await addEmail({ variables: { userID: user.id, email }, context })
    if (stored) await remove()
  }

  const isBusy = isResending || adding.loading || deleting.loading || updating.loading
  return { submit, remove, isBusy }
}
