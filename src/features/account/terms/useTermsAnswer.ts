import type { DataError } from '@/core/data/errors'
import { useInlineAlert } from '@/shell/alerts/useInlineAlert'
import { generalFailure } from '../login/failureText'
import { useUpdateCurrentUserTermsAndConditionsStatusMutation } from '../operations/UpdateCurrentUserTermsAndConditionsStatusMutation'

/** Saves the reader's answer. `answer` tells whether that worked, and `banner` why it didn't. */
export function useTermsAnswer() {
  const [updateStatus, { loading }] = useUpdateCurrentUserTermsAndConditionsStatusMutation()
  const { triggerAlert, banner } = useInlineAlert()

  const fail = (error?: DataError) => {
    const told = error?.graphQLErrors?.map(({ message }) => message).join(',')
    triggerAlert({ message: told || generalFailure, variant: 'danger', position: 'sticky' })
    return false
  }
  const answer = (status: 'AGREED' | 'PENDING') =>
    updateStatus({ variables: { status } }).then(
      ({ data }) => Boolean(data?.UpdateCurrentUserTermsAndConditionsStatus) || fail(),
      fail,
    )

  return { answer, isSaving: loading, banner }
}
