// A part of the document library that neither the app nor its editor uses.

import { ElementType } from '../ElementType'
import type { DocumentEditor } from '../frame/types'
import { createBlock, insertBlock, selectBlockAbove } from './blockCommands'

interface TableOfContents {
  title?: string
  status?: string
  listType?: string
}

export const ToCPlugin = {
  commands: {
    insertToC: (editor: DocumentEditor, fields: TableOfContents = {}) =>
      insertBlock(editor, createBlock(ElementType.TABLE_OF_CONTENT, { ...fields })),
  },
  onKeyDown: selectBlockAbove(ElementType.TABLE_OF_CONTENT),
}
