import { useApolloClient } from '@apollo/client/react'
import { useAlert } from '@/shell/alerts/first'
import { EventTypes } from '@/tracking/constants'
import { openPublishedStory, returnToMyContent, routeNames } from '../editor/leaveEditor'
import { findEarlierPublication } from '../editor/saving/rejectedSave'
import { needsLogin, showSaveFailure } from '../editor/saving/saveFailures'
import { useUpdateDraft } from '../editor/saving/useUpdateDraft'
import { useEditorStore, useStoryEditor } from '../editor/stores/StoryEditorContext'
import {
  changeCounts,
  insertFirst,
  removeWhere,
  useUpdateContentCache,
} from '../my-content/contentCache'
import { useCreateStoryPublicationSubmissionMutation } from '../operations/CreateStoryPublicationSubmissionMutation'
import { usePublishDraftToStoryMutation } from '../operations/PublishDraftToStoryMutation'
import { useAccessPermission } from './useAccessPermission'
import { useEditorTracking } from './useEditorTracking'

const PUBLICATION_FAILED = 'Pengiriman tulisanmu gagal atau terputus. Periksa di Konten Saya.'

/** Publishes the loaded draft or submits it for moderation, and then opens the story or "Konten Saya". */
export function usePublishStory() {
  const store = useEditorStore()
  const { trackEvent } = useEditorTracking()
  const client = useApolloClient()
  const { triggerAlert } = useAlert()
  const { askForLogin, markAsSaved } = useUpdateDraft()
  const permissions = useAccessPermission()
  const publishDraft = usePublishDraft()
  const createSubmission = useCreateSubmission()
  const loading = useStoryEditor(({ editorState }) => editorState.loading)
  const publisher = useStoryEditor(({ draftData }) => draftData.publisher)

  function mayPublishDirectly(hasPermission: typeof permissions.hasPermission) {
    const mayPublish = (resourceName: string) =>
      hasPermission({ resourceName, actionName: 'publish_own_story' })
    return (publisher !== null && mayPublish('publisher_story')) || mayPublish('story')
  }

  function publish() {
    const { editorState, draftData } = store.getState()
    const { draft } = editorState
    if (!draft || editorState.loading) return
    const isRevision = draftData.status === 'PUBLISHED'
    // The writer may have closed the editor or opened another draft during the request. The store has the draft until
    // the closing animation ends, so the routes are checked, too.
    const isStillOpen = () =>
      store.getState().editorState.draft === draft && routeNames().includes('StoryEditor')
    store.dispatch({ type: 'editor_is_publishing' })
    // Wait for the permissions. Without them a story would go to moderation although its writer may publish directly.
    const publication = permissions.ensureLoaded().then(hasPermission => {
      if (!isStillOpen()) throw new Error('The editor was closed')
      return mayPublishDirectly(hasPermission) ? publishDraft(isRevision) : createSubmission()
    })
    // This or an earlier attempt may have succeeded although its response was lost.
    const findEarlierResult = async (failure: unknown) => {
      const earlierPublication = isStillOpen()
        ? await findEarlierPublication(store, client, failure)
        : undefined
      if (!earlierPublication?.isNewest) throw failure
      const { story } = earlierPublication
      return () => (story ? openPublishedStory(story) : returnToMyContent('pending'))
    }
    publication.catch(findEarlierResult).then(
      showResult => {
        markAsSaved(draft)
        trackEvent({ name: isRevision ? EventTypes.UPDATE_CONTENT : EventTypes.PUBLISH_CONTENT })
        // Editing stays disabled until the editor has closed, because there is no draft left to save.
        if (isStillOpen()) showResult()
      },
      failure => {
        if (!isStillOpen()) {
          return triggerAlert({
            message: PUBLICATION_FAILED,
            variant: 'danger',
            position: 'sticky',
          })
        }
        store.dispatch({ type: 'editor_is_done_publishing' })
        if (needsLogin(failure)) askForLogin()
        else showSaveFailure(store, failure)
      },
    )
  }

  const loadedWord = mayPublishDirectly(permissions.hasPermission) ? 'PUBLISH' : 'SUBMIT'
  return [publish, { loading, publishWord: permissions.loading ? '...' : loadedWord }] as const
}

function usePublishDraft() {
  const { cache } = useApolloClient()
  const { enqueue, sendDraft } = useUpdateDraft()
  const updateContentCache = useUpdateContentCache()
  const [send] = usePublishDraftToStoryMutation()
  return (isRevision: boolean) =>
    enqueue(async sync => {
      const { isAgreementChecked } = sync.state.editorState
      const draftID = sync.draft.id
      const { result: story } = await sendDraft(sync, true, async draft => {
        const { data } = await send({ variables: { draft, isAgreementChecked } })
        if (!data?.PublishDraftToStory) throw new Error('Story not found')
        return data.PublishDraftToStory
      })
      // The response has no text. Without this the story's page would show the cached text from before the revision.
      cache.evict({ id: cache.identify(story), fieldName: 'contentPublish' })
      updateContentCache({
        composeStatistics: changeCounts({ draft: -1, published: isRevision ? 0 : 1 }),
        composeDraft: removeWhere(({ id }) => id === draftID),
        composePublished: insertFirst(story),
      })
      return () => openPublishedStory(story)
    })
}

function useCreateSubmission() {
  const { getState } = useEditorStore()
  const { save } = useUpdateDraft()
  const updateContentCache = useUpdateContentCache()
  const [send] = useCreateStoryPublicationSubmissionMutation()
  return async () => {
    const { isAgreementChecked } = getState().editorState
    const { id: draftID } = await save({ isPublish: true })
    const { data } = await send({ variables: { draftID, isAgreementChecked } })
    const submission = data?.CreateStoryPublicationSubmission
    if (!submission) throw new Error('Failed create submission')
    updateContentCache({
      composeStatistics: changeCounts({ draft: -1, pending: 1 }),
      composeDraft: removeWhere(({ id }) => id === draftID),
      composePendings: insertFirst(submission),
    })
    return () => returnToMyContent('pending')
  }
}
