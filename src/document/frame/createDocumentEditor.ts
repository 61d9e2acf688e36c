import { type BaseEditor, createEditor } from 'slate'
import type { DocumentEditor } from './types'

/** An editor without a view. Pasted text keeps its line breaks. */
export function createDocumentEditor(): DocumentEditor {
  const editor: BaseEditor = createEditor()
  return Object.assign(editor, {
    insertData(transfer: Parameters<DocumentEditor['insertData']>[0]) {
      const lines = transfer.getData('text/plain').split(/\r\n|\r|\n/)
      for (const [index, line] of lines.entries()) {
        if (index > 0) editor.insertBreak()
        editor.insertText(line)
      }
    },
  })
}
