import type { DataError } from '@/core/data/errors'
import { useInlineAlert } from '@/shell/alerts/useInlineAlert'
import { generalFailure } from '../login/failureText'
import { useUpdateCurrentUserTermsAndConditionsStatusMutation } from '../operations/UpdateCurrentUserTermsAndConditionsStatusMutation'

/**
 * Saves whether the reader agrees to the terms. `saveStatus` resolves to false on a failure, and `banner` then shows
 * the error.
 */
export function useSaveTermsStatus() {
  const [updateStatus, { loading }] = useUpdateCurrentUserTermsAndConditionsStatusMutation()
  const { triggerAlert, banner } = useInlineAlert()

  const fail = (error?: DataError) => {
    const messages = error?.graphQLErrors?.map(({ message }) => message).join(',')
    triggerAlert({ message: messages || generalFailure, variant: 'danger', position: 'sticky' })
    return false
  }
  const saveStatus = (status: 'AGREED' | 'PENDING') =>
    updateStatus({ variables: { status } }).then(
      ({ data }) => Boolean(data?.UpdateCurrentUserTermsAndConditionsStatus) || fail(),
      fail,
    )

  return { saveStatus, isSaving: loading, banner }
}
