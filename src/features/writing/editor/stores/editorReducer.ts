import type { CurrentUser, Draft } from '@/core/data/types'
import type { HistoryStatus } from '../bridge/messages'
import type { ModalRecord } from '../modals/modalRecords'
import { editorStatusReducer } from '../presence/editorStatusReducer'
import type { PresenceEvent, PresencePayload } from '../presence/events'
import type { StoryEditorAction } from './createEditorStore'

/** How the editor behaves right now. */
export interface EditorState {
  modal: ModalRecord | null
  /** A picture is being uploaded, or the submission limit checked. */
  uploadStatus: boolean
  /** Follows from the other fields. No action sets it. */
  disableEditing: boolean
  /** The draft is being published. */
  loading: boolean
  shouldRefreshEditor: boolean
  /** The draft is waiting for review. */
  hasSubmission: boolean
  isScheduled: boolean
  /** As it was fetched when the editor opened. */
  draft: Draft | null
  user: CurrentUser | null
  saveStatus: 'LOADING' | 'SUCCESS' | 'FAILED' | null
  isComeFromMyContent: boolean
  /** Another editor holds the draft. */
  roomHasOwner: boolean
  usersInRoom: PresencePayload['userIds'] | null
  socketId: string | null
  hasSocketFailed: boolean
  /** A picked picture is on its way into the page. */
  isLoadImagePicker: boolean
  isAgreementChecked: boolean
  configsHeader: HistoryStatus
}

type Sets<Type, Field extends keyof EditorState> = { type: Type } & Pick<EditorState, Field>

export type EditorAction =
  | { type: 'EditorStatusAction'; eventType: PresenceEvent; data: PresencePayload }
  | { type: 'close_modal' | 'force_refresh_editor' | 'done_refresh_editor' | 'reset_editor_state' }
  | { type: 'editor_is_publishing' | 'editor_is_done_publishing' }
  /** Somebody else has taken the draft over. */
  | { type: 'disable_editor' }
  | Sets<
      'set_default_editor_state',
      'draft' | 'user' | 'hasSubmission' | 'isComeFromMyContent' | 'isScheduled'
    >
  | Sets<'set_upload_status', 'uploadStatus'>
  | Sets<'set_active_modal', 'modal'>
  | Sets<'set_save_status', 'saveStatus'>
  | Sets<'set_socket_failed', 'hasSocketFailed'>
  | Sets<'set_loading_image_picker', 'isLoadImagePicker'>
  | Sets<'set_agreement_checked', 'isAgreementChecked'>
  | Sets<'set_configs_header', 'configsHeader'>

export const editorInitialState: EditorState = {
  modal: null,
  uploadStatus: false,
  disableEditing: true,
  loading: false,
  shouldRefreshEditor: false,
  hasSubmission: false,
  isScheduled: false,
  draft: null,
  user: null,
  saveStatus: null,
  isComeFromMyContent: false,
  roomHasOwner: false,
  usersInRoom: null,
  socketId: null,
  hasSocketFailed: false,
  isLoadImagePicker: false,
  isAgreementChecked: false,
  configsHeader: { disabledUndo: true, disabledRedo: true },
}

/** The stored draft is not this writer's to change: a save would overwrite what others rely on. */
export const isOutOfHands = (state: EditorState) =>
  state.hasSubmission || state.isScheduled || state.roomHasOwner

export function editorReducer(state: EditorState, action: StoryEditorAction): EditorState {
  const next = apply(state, action)
  const disableEditing = !next.draft || isOutOfHands(next) || next.loading || next.hasSocketFailed
  return disableEditing === next.disableEditing ? next : { ...next, disableEditing }
}

function apply(state: EditorState, action: StoryEditorAction): EditorState {
  switch (action.type) {
    case 'EditorStatusAction':
      return editorStatusReducer(state, action.eventType, action.data)
    case 'close_modal':
      return { ...state, modal: null }
    case 'force_refresh_editor':
      return { ...state, shouldRefreshEditor: true, modal: null }
    case 'done_refresh_editor':
      return { ...state, shouldRefreshEditor: false }
    case 'reset_editor_state':
      return editorInitialState
    case 'editor_is_publishing':
      return { ...state, loading: true }
    case 'editor_is_done_publishing':
      return { ...state, loading: false }
    case 'disable_editor':
      return { ...state, roomHasOwner: true }
    case 'set_default_editor_state':
    case 'set_upload_status':
    case 'set_active_modal':
    case 'set_save_status':
    case 'set_socket_failed':
    case 'set_loading_image_picker':
    case 'set_agreement_checked':
    case 'set_configs_header': {
      const { type: _, ...fields } = action
      return { ...state, ...fields }
    }
    default:
      return state
  }
}
