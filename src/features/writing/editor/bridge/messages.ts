// The messages between the app and the editor page. Each is sent as JSON, without an acknowledgement. The page imports
// this file, too, so it contains only types.
import type { Media, StoryAddOn } from '@/core/data/types'
import type { EditingElement } from '@/document/editingNodes'
import type { FormatAction, HeadingAction, ToolbarStatusMap } from '../rules/configsToolbar'

/** The whole story. Its first "heading-large" block is the title. */
export type StoryValue = EditingElement[]

export interface Cover {
  coverID?: string | null
  /** The cover isn't one of the text's pictures, so it stays when they are deleted. */
  isCoverApart: boolean
}

/** The selection in the page. The app doesn't read it, and sends it back unchanged. */
export type PageRange = unknown

export type LinkMode = 'add' | 'edit'

export interface HistoryStatus {
  disabledUndo: boolean
  disabledRedo: boolean
}

export type MessageToPage =
  | { type: 'focus_editor' }
  | { type: 'open_keyboard' }
  | { type: 'set_editor_value'; value: StoryValue }
  | { type: 'disable_editor'; disabled: boolean }
  | { type: 'set_editor_add_ons'; addOns: StoryAddOn[] }
  | ({ type: 'set_cover_id' } & Cover)
  | { type: 'toolbar_action'; action: FormatAction | HeadingAction }
  | { type: 'history'; history: 'undo' | 'redo' }
  /** The page responds with its own `continue_to_pre_publish`, which has the story's `value`. */
  | { type: 'continue_to_pre_publish' }
  /** The picked picture as a data URI, shown during the upload. Empty if the picker returned no data. */
  | { type: 'insert_image_placeholder'; placeholder: string }
  | { type: 'insert_image'; image: Media }
  | { type: 'remove_image_placeholder' }
  /** `text` is empty when an existing link is edited. */
  | { type: 'insert_link'; link: { text: string; href: string; range: PageRange } }
  | { type: 'remove_link'; at: PageRange }

export type MessageToApp =
  /**
   * The app responds with `set_editor_value`, `disable_editor`, `set_editor_add_ons` and `set_cover_id`, in this order.
   */
  | { type: 'editor_mounted' }
  | { type: 'update_editor_value'; value: StoryValue }
  | ({ type: 'update_history' } & HistoryStatus)
  | { type: 'update_toolbar_status'; toolbarStatus: ToolbarStatusMap }
  | {
      type: 'show_modal_insert_link' | 'show_modal_edit_link'
      range: PageRange
      mode: LinkMode
      url: string
    }
  | { type: 'continue_to_pre_publish'; value: StoryValue }
  /** `id` is the id of the add-on's `object`. */
  | { type: 'delete_add_on'; addOn: { id?: string } }
  | { type: 'set_cover_id'; coverID: string | null }
  | { type: 'editor_crash' }
  | { type: 'image_deleted' }
  | { type: 'iframely-error'; code?: string | number; message?: string }
