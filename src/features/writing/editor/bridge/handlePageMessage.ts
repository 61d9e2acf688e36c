import { crashReporter } from '@/platform/crashReporter'
import { showModal } from '../modals/modalRecords'
import type { ToolbarStatusMap } from '../rules/configsToolbar'
import type { EditorStore } from '../stores/createEditorStore'
import type { MessageToApp } from './messages'
import { postMessage } from './postMessage'

interface Host {
  store: EditorStore
  onToolbarStatus: (status: ToolbarStatusMap) => void
  onContinue: () => void
}

/** Ignores text that isn't a message, and messages that can't be handled. */
export function handlePageMessage(text: string, host: Host) {
  try {
    handleMessage(JSON.parse(text) as MessageToApp, host)
  } catch {
    // There is no message for reporting an error to the page.
  }
}

function handleMessage(message: MessageToApp, { store, onToolbarStatus, onContinue }: Host) {
  const { dispatch, getState } = store
  switch (message.type) {
    case 'editor_mounted': {
      const { draftData, editorState } = getState()
      postMessage({ type: 'set_editor_value', value: draftData.value })
      postMessage({ type: 'disable_editor', disabled: editorState.disableEditing })
      postMessage({ type: 'set_editor_add_ons', addOns: draftData.storyAddOns })
      const { coverID, isCoverApart } = draftData
      return postMessage({ type: 'set_cover_id', coverID, isCoverApart })
    }
    case 'update_editor_value':
      return dispatch({ type: 'set_value', value: message.value })
    case 'update_history': {
      const { disabledUndo, disabledRedo } = message
      return dispatch({ type: 'set_configs_header', configsHeader: { disabledUndo, disabledRedo } })
    }
    case 'update_toolbar_status':
      return onToolbarStatus(message.toolbarStatus ?? {})
    case 'show_modal_insert_link':
    case 'show_modal_edit_link': {
      const { range, mode, url } = message
      return dispatch(showModal({ type: 'Link Modal', range, mode, url }))
    }
    case 'continue_to_pre_publish':
      dispatch({ type: 'set_value', value: message.value })
      return onContinue()
    case 'delete_add_on':
      if (message.addOn.id) dispatch({ type: 'remove_story_add_ons', id: message.addOn.id })
      return
    case 'set_cover_id':
      return dispatch({ type: 'set_cover_id', coverID: message.coverID })
    case 'editor_crash':
      return dispatch(showModal({ type: 'Editor Crash Information' }))
    case 'image_deleted':
      dispatch({ type: 'set_upload_status', uploadStatus: false })
      return dispatch({ type: 'set_loading_image_picker', isLoadImagePicker: false })
    case 'iframely-error':
      return crashReporter.exception(new Error('Failed to request iframely on text editor app'), {
        extra: { code: message.code, message: message.message },
      })
  }
}
