import { useEffect } from 'react'
import { useStackNavigation } from '@/navigation/routes'
import { closeScreensAboveEditor, isForcedLeave } from './leaveEditor'
import { showModal } from './modals/modalRecords'
import { hasUnsavedWork } from './stores/createEditorStore'
import { isSavingForbidden } from './stores/editorReducer'
import { useEditorStore } from './stores/StoryEditorContext'

/** Shows a confirmation instead of closing the editor while it has unsaved work or uploads a picture. */
export function useLeaveGuard() {
  const navigation = useStackNavigation()
  const { getState, dispatch } = useEditorStore()
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        const state = getState()
        const { editorState } = state
        const isUploading = editorState.isLoadImagePicker && !isSavingForbidden(editorState)
        if (isForcedLeave(event.data.action) || !(hasUnsavedWork(state) || isUploading)) return
        event.preventDefault()
        closeScreensAboveEditor()
        if (!editorState.modal) dispatch(showModal({ type: 'Back Confirmation' }))
      }),
    [navigation, getState, dispatch],
  )
}
