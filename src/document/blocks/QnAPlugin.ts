// Neither the app nor its editor uses this: it completes the document library.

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
