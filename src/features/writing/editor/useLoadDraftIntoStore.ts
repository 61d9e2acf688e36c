import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent, useState } from 'react'
import { StoryPublicationSubmissionStatus } from '@/core/data/schemaTypes'
import type { CurrentUser, Draft } from '@/core/data/types'
import { convertSlate44To58 } from '@/document/convertSlate44To58'
import { useAlert } from '@/shell/alerts/first'
import type { StoryValue } from './bridge/messages'
import { showModal } from './modals/modalRecords'
import { describeUnsavedCopy, recoverUnsavedCopy } from './saving/unsavedCopy'
import { useUpdateDraft } from './saving/useUpdateDraft'
import { type EditorStore, hasUnsavedWork } from './stores/createEditorStore'
import { useEditorStore, useStoryEditor } from './stores/StoryEditorContext'
import type { DraftWithStatus } from './useFindOrCreateDraft'

const bannerOptions = { variant: 'info', position: 'sticky' } as const
const MOVED_TO_NEW_DRAFT =
  'Tulisan ini sudah diubah di tempat lain. Yang kamu tulis di perangkat ini ada di draf baru.'

export interface DraftToLoad extends DraftWithStatus {
  user: CurrentUser
  isComeFromMyContent: boolean
}

/**
 * Loads the draft into the editor's store, and resets the store when the editor unmounts. Returns false if the store
 * has another draft now, because a second editor was opened above this one.
 */
export function useLoadDraftIntoStore(draftToLoad: DraftToLoad) {
  const store = useEditorStore()
  const client = useApolloClient()
  const { triggerAlert } = useAlert()
  const { save, backUpUnsavedWork } = useUpdateDraft()
  // A new object, because two open editors of the same draft are distinguished by its reference.
  const [draft] = useState(() => ({ ...draftToLoad.draft }))
  const [hasLoaded, setHasLoaded] = useState(false)

  const saveAndResetStore = useEffectEvent(() => {
    backUpUnsavedWork()
    // The editor page can send the last changes of the text while the screen is already closing.
    if (hasUnsavedWork(store.getState())) save({ isAutoSave: true }).catch(() => {})
    store.dispatch({ type: 'reset_editor_state' })
    store.dispatch({ type: 'reset_draft_state' })
  })
  const loadDraft = useEffectEvent(() => {
    saveAndResetStore()
    const isLoaded = loadIntoStore(store, { ...draftToLoad, draft })
    setHasLoaded(isLoaded)
    if (isLoaded) restoreUnsavedChanges()
  })
  const restoreUnsavedChanges = () =>
    recoverUnsavedCopy(store, client).then(
      isNewDraft => isNewDraft && triggerAlert({ ...bannerOptions, message: MOVED_TO_NEW_DRAFT }),
      () =>
        triggerAlert({
          ...bannerOptions,
          variant: 'danger',
          message: describeUnsavedCopy(draft.id),
        }),
    )

  useEffect(() => {
    loadDraft()
    return () => {
      const storeDraft = store.getState().editorState.draft
      if (storeDraft === draft || storeDraft === null) saveAndResetStore()
    }
  }, [store, draft])

  const isInStore = useStoryEditor(({ editorState }) => editorState.draft === draft)
  return isInStore || !hasLoaded
}

function loadIntoStore({ dispatch }: EditorStore, draftToLoad: DraftToLoad) {
  const { draft, status, submission, isScheduled, user, isComeFromMyContent } = draftToLoad
  try {
    dispatch({ type: 'set_default_draft_state', draft, status, value: parseStory(draft) })
  } catch (failure) {
    const errorMessage = (failure as Error).message
    dispatch(showModal({ type: 'Editor Crash Information', errorMessage }))
    return false
  }
  dispatch({
    type: 'set_default_editor_state',
    draft,
    user,
    isComeFromMyContent,
    hasSubmission: submission?.status === StoryPublicationSubmissionStatus.PENDING_REVIEW,
    isScheduled,
  })
  return true
}

function parseStory({ document }: Draft) {
  const value = document?.document ? convertSlate44To58(JSON.parse(document.document)) : []
  if (value.length === 0) throw new Error('Failed to convert story value')
  return value as StoryValue
}
