import { flushSync } from 'react-dom'
import { type HistoryEditor, withHistory } from 'slate-history'
import { type ReactEditor, withReact } from 'slate-react'
import { ImagePlugin } from '@/document/blocks/ImagePlugin'
import { CorePlugin } from '@/document/core/CorePlugin'
import { ElementType, INLINES } from '@/document/ElementType'
import { createDocumentEditor } from '@/document/frame/createDocumentEditor'
import type { DocumentEditor } from '@/document/frame/types'
import { withSchema } from '@/document/frame/withSchema'
import { CARD } from './blocks'
import { normalizer } from './normalizer'
import { withKeys } from './withKeys'
import { type PasteOptions, withPaste } from './withPaste'
import { withTitle } from './withTitle'

export type StoryEditor = DocumentEditor & ReactEditor & HistoryEditor

/** Each `with…` function overrides methods of the editor. If two override the same one, the later is called first. */
export function createStoryEditor(options: PasteOptions): StoryEditor {
  const editor = withHistory(withReact(createDocumentEditor()))
  CorePlugin.withLorvantaCore(editor)
  withSchema({ inlines: INLINES, voids: [ElementType.IMAGE, CARD], normalizer })(editor)
  ImagePlugin.withImage(editor)
  withKeys(editor)
  withTitle(editor)
  withPaste(editor, options)
  renderAtOnce(editor)
  return editor
}

/**
 * After each render Slate moves the caret to `editor.selection`. If a change was rendered in a later task, a tap before
 * that task would move the caret, and the render would move it back.
 */
function renderAtOnce(editor: StoryEditor) {
  const { onChange } = editor
  editor.onChange = options => {
    // Without `options` Slate may be rendering, or is about to call `onChange` again.
    if (options) flushSync(() => onChange(options))
    else onChange()
  }
}
