import type { CurrentUser } from '@/core/data/types'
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
    if (email === stored) return resend(email)
    if (!isBackup)
      return updateUser({ variables: { user: toUserUpdate(user, { email }) }, context })
    if (stored) await remove()
    return addEmail({ variables: { userID: user.id, email }, context })
  }

  const isBusy = isResending || adding.loading || deleting.loading || updating.loading
  return { submit, remove, isBusy }
}
