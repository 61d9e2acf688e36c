import type { DocumentEditor } from '../frame/types'
import { toggleBlockType } from './blockCommands'

export const TextFormattingPlugin = { isMarkActive, toggleMark, toggleBlockType }

function isMarkActive(editor: DocumentEditor, mark: string) {
  return Boolean(editor.getMarks()?.[mark])
}

/** A mark that doesn't apply is absent, never false. */
function toggleMark(editor: DocumentEditor, mark: string) {
  if (isMarkActive(editor, mark)) editor.removeMark(mark)
  else editor.addMark(mark, true)
}
