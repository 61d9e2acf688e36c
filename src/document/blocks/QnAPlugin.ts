// A part of the document library that neither the app nor its editor uses.

import { ElementType } from '../ElementType'
import type { DocumentEditor } from '../frame/types'
import { createBlock, insertBlock, selectBlockAbove } from './blockCommands'

export const QnAPlugin = {
  commands: {
    insertQnA: (editor: DocumentEditor, fields: { cover: string; title: string }) =>
      insertBlock(editor, createBlock(ElementType.QNA, fields)),
  },
  onKeyDown: selectBlockAbove(ElementType.QNA),
}
