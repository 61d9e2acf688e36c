import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
import { StoryPublicationSubmissionStatus } from '@/core/data/schemaTypes'
import type { SimpleDraft } from '@/core/data/types'
import {
  changeCounts,
  insertFirst,
  removeWhere,
  useUpdateContentCache,
} from '../../my-content/contentCache'
import { useFindLatestStoryPublicationSubmissionByDraftStoryIDQuery } from '../../operations/FindLatestStoryPublicationSubmissionByDraftStoryIDQuery'
import { useWithdrawStoryPublicationSubmissionByIDMutation } from '../../operations/WithdrawStoryPublicationSubmissionByIDMutation'
import { returnToMyContent } from '../leaveEditor'
import { needsLogin } from '../saving/saveFailures'
import { useUpdateDraft } from '../saving/useUpdateDraft'
import { useEditorStore, useStoryEditor } from '../stores/StoryEditorContext'
import { ConfirmationCard } from './ConfirmationCard'
import { type ModalProps, showError } from './modalRecords'

export function WithdrawConfirmationModal({ onClose }: ModalProps<'Withdraw Confirmation'>) {
  const { dispatch, getState } = useEditorStore()
  const draftID = useStoryEditor(({ draftData }) => draftData.id)
  const updateContentCache = useUpdateContentCache()
  const { askForLogin } = useUpdateDraft()
  const latestSubmission = useFindLatestStoryPublicationSubmissionByDraftStoryIDQuery({
    variables: { draftID },
    context: lookUpContext,
  })
  const [withdrawSubmission, { loading }] = useWithdrawStoryPublicationSubmissionByIDMutation()
  const isBusy = loading || latestSubmission.loading

  // The dialog is still open after the login, and the writer can confirm again.
  const showFailure = (failure: unknown) =>
    needsLogin(failure) ? askForLogin() : dispatch(showError(failure))

  async function withdraw() {
    const id = latestSubmission.data?.FindLatestStoryPublicationSubmissionByDraftStoryID?.id
    if (!id) throw new Error('The submission is unknown')
    const { draft } = getState().editorState
    const withdrawn = await withdrawSubmission({ variables: { id } }).then(
      ({ data }) => data?.WithdrawStoryPublicationSubmissionByID,
      async failure => {
        if (needsLogin(failure)) throw failure
        // An earlier attempt may have succeeded although its response was lost.
        const refetched = await lookUpOutcome(latestSubmission.refetch)
        const submission = refetched?.data?.FindLatestStoryPublicationSubmissionByDraftStoryID
        if (submission?.status !== StoryPublicationSubmissionStatus.WITHDRAWN) throw failure
        return submission
      },
    )
    if (!withdrawn) throw new Error('Failed to withdraw the submission')
    updateContentCache({
      composeStatistics: changeCounts({ draft: 1, pending: -1 }),
      composePendings: removeWhere(submission => submission.id === id),
      composeDraft: withdrawn.draft ? insertFirst<SimpleDraft>(withdrawn.draft) : undefined,
    })
    // The writer may have closed the editor or opened another draft during a slow request.
    if (getState().editorState.draft !== draft) return
    returnToMyContent('my-draft')
    onClose()
  }

  return (
    <ConfirmationCard
      title="Konfirmasi"
      text="Batalkan konten untuk di-review dan pindahkan ke dalam My Draft, Apakah Anda yakin akan memproses ini?"
      isBusy={isBusy}
      cancel={{ text: 'Tidak', onClick: onClose }}
      proceed={{
        text: isBusy ? 'Memproses' : 'Ya',
        onClick: () => void withdraw().catch(showFailure),
      }}
    />
  )
}
