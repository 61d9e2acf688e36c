import type { DocumentEditor } from '../frame/types'
import { toggleBlockType } from './blockCommands'

export const TextFormattingPlugin = { isMarkActive, toggleMark, toggleBlockType }

function isMarkActive(editor: DocumentEditor, mark: string) {
  return Boolean(editor.getMarks()?.[mark])
}

/**
 * Turns a mark off by removing its field. It can't be set to false, because `convertSlate58To44` stores every field of
 * a text as a mark.
 */
function toggleMark(editor: DocumentEditor, mark: string) {
  if (isMarkActive(editor, mark)) editor.removeMark(mark)
  else editor.addMark(mark, true)
}
