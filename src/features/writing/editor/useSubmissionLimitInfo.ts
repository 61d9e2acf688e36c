import { useApolloClient } from '@apollo/client/react'
import type { ObtainCurrentUserPublicationSubmissionLimitationInfo } from '@/core/data/types'
import ObtainCurrentUserPublicationSubmissionLimitationInfoQuery from '../operations/ObtainCurrentUserPublicationSubmissionLimitationInfoQuery'
import { showError, showModal } from './modals/modalRecords'
import { assertOnlineAndSignedIn, needsLogin } from './saving/saveFailures'
import { useUpdateDraft } from './saving/useUpdateDraft'
import { useEditorStore } from './stores/StoryEditorContext'

/** Returns a function that runs an action, or shows a dialog if too many of the writer's stories are pending review. */
export function useSubmissionLimitInfo() {
  const client = useApolloClient()
  const { dispatch, getState } = useEditorStore()
  const { askForLogin } = useUpdateDraft()

  async function runIfBelowLimit(action: () => void) {
    assertOnlineAndSignedIn()
    const { draft } = getState().editorState
    const { data } = await client.query<ObtainCurrentUserPublicationSubmissionLimitationInfo>({
      query: ObtainCurrentUserPublicationSubmissionLimitationInfoQuery.query,
      fetchPolicy: 'network-only',
    })
    if (getState().editorState.draft !== draft) return
    const info = data?.ObtainCurrentUserPublicationSubmissionLimitationInfo
    const limit = info?.pendingReviewSubmissionLimit
    if (typeof limit !== 'number') throw new Error('The submission limit is unknown')
    if ((info?.currentPendingReviewSubmissionCount ?? 0) < limit) action()
    else dispatch(showModal({ type: 'Submission Limit', limit }))
  }

  return (action: () => void) => {
    dispatch({ type: 'set_upload_status', uploadStatus: true })
    runIfBelowLimit(action)
      .catch(failure => (needsLogin(failure) ? askForLogin() : dispatch(showError(failure))))
      .finally(() => dispatch({ type: 'set_upload_status', uploadStatus: false }))
  }
}
