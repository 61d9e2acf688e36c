import type { BaseEditor, BaseRange, NodeEntry, Path } from 'slate'
import type { EditingElement, EditingText } from '../editingNodes'

declare module 'slate' {
  interface CustomTypes {
    Editor: DocumentEditor
    Element: EditingElement
    Text: EditingText
  }
}

export interface DocumentEditor extends BaseEditor {
  /** Inserts what is pasted. */
  insertData(transfer: ClipboardTransfer): void
  /** The closest element around the caret, with its path. */
  cursorOnElement?: [EditingElement, Path] | null
}

export interface ClipboardTransfer {
  getData(type: string): string
}

export interface KeyEvent {
  key: string
  altKey?: boolean
  ctrlKey?: boolean
  metaKey?: boolean
  shiftKey?: boolean
  preventDefault(): void
}

/** A browser's `beforeinput` event. */
export interface InputEvent {
  inputType: string
  data?: string | null
  preventDefault(): void
}

/** A range that is highlighted. `type` and the other fields say how. */
export interface DecorationRange extends BaseRange {
  type: string
  [field: string]: unknown
}

/** The following handlers run only if this one calls `next`. */
type EventHandler<Event> = (event: Event, editor: DocumentEditor, next: () => unknown) => unknown
export type KeyHandler = EventHandler<KeyEvent>
export type BeforeInputHandler = EventHandler<InputEvent>

/** All calls get the same `ranges` array, so return a copy instead of adding to it. */
export type DecorateHandler = (
  entry: NodeEntry,
  ranges: readonly DecorationRange[],
  editor: DocumentEditor,
  next?: (ranges: readonly DecorationRange[]) => readonly DecorationRange[],
) => readonly DecorationRange[]

export type Normalizer = (entry: NodeEntry, editor: DocumentEditor, next: () => void) => void

/** Overrides some of an editor's methods and returns the same editor. */
export type EditorEnhancer = (editor: DocumentEditor) => DocumentEditor
