import { useApolloClient } from '@apollo/client/react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { getString } from '@/core/data/store'
import type { ObtainCurrentUserPublicationSubmissionLimitationInfo } from '@/core/data/types'
import ObtainCurrentUserPublicationSubmissionLimitationInfoQuery from '../operations/ObtainCurrentUserPublicationSubmissionLimitationInfoQuery'
import { showError, showModal } from './modals/modalRecords'
import { needsLogin } from './saving/draftSaver'
import { useUpdateDraft } from './saving/useUpdateDraft'
import { useEditorStore } from './stores/StoryEditorContext'

/** Gives a guard that runs an action unless too many of the writer's stories wait for review. */
export function useSubmissionLimitInfo() {
  const client = useApolloClient()
  const { dispatch, getState } = useEditorStore()
  const { askForLogin } = useUpdateDraft()

  async function check(action: () => void) {
    // The query would wait for a login that nobody asks the writer for.
    if (!getString('access_token')) return askForLogin()
    // It would wait for the connection too, and lead on whenever that comes back.
    if (!ConnectionIndicatorHelper.isConnected) throw new Error('There is no connection')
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
    check(action)
      .catch(failure => (needsLogin(failure) ? askForLogin() : dispatch(showError(failure))))
      .finally(() => dispatch({ type: 'set_upload_status', uploadStatus: false }))
  }
}
